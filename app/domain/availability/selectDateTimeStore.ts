import { createDeviceStore } from '@/core/stores/createDeviceStore';

type Choice = {
  /** "yyyy-MM-dd", a day of the listing's calendar. */
  selectedDate?: string;
  /** Decimal hours. Null once a choice has been taken back. */
  startTime?: number | null;
  endTime?: number | null;
  /** In hours. */
  flexibleDuration?: number;
};

type SelectDateTimeState = Choice & {
  setSelectedDate(day?: string): void;
  setStartTime(hours?: number | null): void;
  setEndTime(hours?: number | null): void;
  setFlexibleDuration(hours?: number): void;
  reset(): void;
};

const NOTHING_CHOSEN: Choice = {
  selectedDate: undefined,
  startTime: undefined,
  endTime: undefined,
  flexibleDuration: undefined,
};

/** The day and hours that every picker leaves here for the screens around it. */
export const useSelectDateTimeStore = createDeviceStore<SelectDateTimeState>((set, get) => {
  /** Pickers write the same value at each drawing, of which nobody needs to hear. */
  const setter =
    <Name extends keyof Choice>(name: Name) =>
    (value?: Choice[Name]) => {
      if (get()[name] !== value) set({ [name]: value });
    };

  return {
    ...NOTHING_CHOSEN,
    setSelectedDate: setter('selectedDate'),
    setStartTime: setter('startTime'),
    setEndTime: setter('endTime'),
    setFlexibleDuration: setter('flexibleDuration'),
    reset: () => set(NOTHING_CHOSEN),
  };
});
