import { createContext, type ReactNode, use, useState } from 'react';
import { type SharedValue, useSharedValue } from 'react-native-reanimated';
import { moderateScale } from '@/components';

/** The strip of the results sheet that stays over the map. */
export const COLLAPSED_SHEET_HEIGHT = Math.round(moderateScale(45)) + 12;

type Categories = {
  /** Of the results sheet: 0 collapsed, 1 open, and all between while it moves. */
  bottomSheetPosition: SharedValue<number>;
  headerHeight: number;
  setHeaderHeight(height: number): void;
};

const Context = createContext<Categories | undefined>(undefined);
Context.displayName = 'Categories';

export function CategoriesProvider({ children }: { children: ReactNode }) {
  const bottomSheetPosition = useSharedValue(0);
  const [headerHeight, setHeaderHeight] = useState(0);
  return <Context value={{ bottomSheetPosition, headerHeight, setHeaderHeight }}>{children}</Context>;
}

export function useCategoriesProvider() {
  const value = use(Context);
  if (!value) throw new Error('useCategoriesProvider needs a CategoriesProvider above it');
  return value;
}
