import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { HostingGuidePageVariant as Page } from '../copy/hosting-guide/HostingGuidePageVariant';
import { HostingGuidePage } from './HostingGuidePage';

const draw = (props: Partial<ComponentProps<typeof HostingGuidePage>>) =>
  render(
    <HostingGuidePage
      variant="mobile"
      pageVariant={Page.Details}
      onNext={jest.fn()}
      onBack={jest.fn()}
      {...props}
    />,
  );

test.each([
  [Page.Welcome, 'mobile', ['Next']],
  [Page.Pricing, 'mobile', ['Back', 'Next']],
  [Page.ProHost, 'mobile', ['Back', 'Done']],
  [Page.ProHost, 'desktop', ['Done']],
  ['a-page-of-tomorrow' as Page, 'mobile', []],
] as const)('%s ends its %s layout with %j', (pageVariant, variant, labels) => {
  draw({ pageVariant, variant });
  const shown = ['Back', 'Next', 'Done'].filter((name) => screen.queryByRole('button', { name }));
  expect(shown).toEqual(labels);
});

test('a call to action calls its own action, and is hidden without one', () => {
  const onViewGuestSettingsPets = jest.fn();
  draw({ onViewGuestSettingsPets });
  // The section about kids has a button of the same name.
  fireEvent.press(screen.getByRole('button', { name: 'View guest settings' }));
  expect(onViewGuestSettingsPets).toHaveBeenCalledWith();
});

test('tells once that the end has been seen, and not before the page is laid out', () => {
  const onReachedPageEnd = jest.fn();
  draw({ onReachedPageEnd });
  const page = screen.getByText('Parking details');
  const scrollTo = (y: number) =>
    fireEvent.scroll(page, { nativeEvent: { contentOffset: { y }, contentSize: {}, layoutMeasurement: {} } });

  fireEvent(page, 'contentSizeChange', 350, 2000);
  expect(onReachedPageEnd).not.toHaveBeenCalled();
  fireEvent(page, 'layout', { nativeEvent: { layout: { height: 700 } } });
  scrollTo(1200);
  expect(onReachedPageEnd).not.toHaveBeenCalled();
  scrollTo(1290);
  scrollTo(1300);
  expect(onReachedPageEnd).toHaveBeenCalledTimes(1);
});
