import { manageGuests } from './manageGuests';

export const proTabManageGuests = { manageGuests };
