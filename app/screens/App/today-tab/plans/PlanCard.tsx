/*
 * Offers the shared reservation card, unchanged, under a second name.
 */
import { ReservationCard } from '@/domain/reservation-card/ReservationCard';

export const PlanCard = ReservationCard;
