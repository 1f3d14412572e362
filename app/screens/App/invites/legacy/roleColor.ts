/*
 * Gives hosts green and everybody else the accent colour.
 */
import { colors } from 'korvane';

export const roleColor = (isHostView: boolean) => (isHostView ? colors['green-500'] : colors['accent-500']);
