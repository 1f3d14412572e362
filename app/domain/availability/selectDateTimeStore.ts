import { createDeviceStore } from '@/core/stores/createDeviceStore';

export type DateTimeChoice = {
  /** "yyyy-MM-dd", a day of the listing's calendar. */
  selectedDate?: string;
  /** Decimal hours. Null once a choice has been taken back. */
  startTime?: number | null;
  endTime?: number | null;
  /** In hours. */
  flexibleDuration?: number;
};

type SelectDateTimeState = DateTimeChoice & {
  /** Choosing another day clears the hours. */
  setSelectedDate(day?: string): void;
  setStartTime(hours?: number | null): void;
  setEndTime(hours?: number | null): void;
  setFlexibleDuration(hours?: number): void;
  reset(): void;
};

export const NOTHING_CHOSEN: DateTimeChoice = {
  selectedDate: undefined,
  startTime: undefined,
  endTime: undefined,
  flexibleDuration: undefined,
};

/** The day and hours that are chosen in a picker, for the screens around it. */
export const useSelectDateTimeStore = createDeviceStore<SelectDateTimeState>((set, get) => {
  /** Pickers write the same value at each render, and subscribers must not hear of it. */
  const setter =
    <Name extends keyof DateTimeChoice>(name: Name) =>
    (value?: DateTimeChoice[Name]) => {
      if (get()[name] !== value) set({ [name]: value });
    };

  return {
    ...NOTHING_CHOSEN,
    setSelectedDate(day) {
      const { selectedDate } = get();
      if (selectedDate === day) return;
      set(
        selectedDate
          ? { selectedDate: day, startTime: undefined, endTime: undefined }
          : { selectedDate: day },
      );
    },
    setStartTime: setter('startTime'),
    setEndTime: setter('endTime'),
    setFlexibleDuration: setter('flexibleDuration'),
    reset: () => set(NOTHING_CHOSEN),
  };
});
