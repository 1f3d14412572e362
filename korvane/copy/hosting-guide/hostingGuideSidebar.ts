import { HostingGuidePageVariant } from './HostingGuidePageVariant';

export const HostingGuideLabel = {
  Welcome: 'Welcome',
  Hosting101: 'Hosting 101',
  YourStoreFront: 'Your store front',
  TheLittleThings: 'The little things',
  SearchPosition: 'Search ranking',
  SmartPricing: 'Pricing 101',
  AdvancedHosting: 'Advanced hosting',
} as const;
export type HostingGuideLabel = (typeof HostingGuideLabel)[keyof typeof HostingGuideLabel];

/** The order of the items is the order in which the guide is read. */
const sidebar = {
  title: 'Hosting Guide',
  sidebarItems: [
    {
      iconName: 'hand-waving',
      selectedIconName: 'hand-waving-filled',
      title: HostingGuideLabel.Welcome,
      pageVariant: HostingGuidePageVariant.Welcome,
    },
    {
      iconName: 'star-thin',
      selectedIconName: 'star-thin-filled',
      title: HostingGuideLabel.Hosting101,
      pageVariant: HostingGuidePageVariant.Hosting,
    },
    {
      iconName: 'house-line',
      selectedIconName: 'house-line-filled',
      title: HostingGuideLabel.YourStoreFront,
      pageVariant: HostingGuidePageVariant.Listing,
    },
    {
      iconName: 'clipboard-text',
      selectedIconName: 'clipboard-text-filled',
      title: HostingGuideLabel.TheLittleThings,
      pageVariant: HostingGuidePageVariant.Details,
    },
    {
      iconName: 'calendar-check',
      selectedIconName: 'calendar-check-filled',
      title: HostingGuideLabel.SearchPosition,
      pageVariant: HostingGuidePageVariant.Bookings,
    },
    {
      iconName: 'piggy-bank',
      selectedIconName: 'piggy-bank-filled',
      title: HostingGuideLabel.SmartPricing,
      pageVariant: HostingGuidePageVariant.Pricing,
    },
    {
      iconName: 'seal-check',
      selectedIconName: 'seal-check-filled',
      title: HostingGuideLabel.AdvancedHosting,
      pageVariant: HostingGuidePageVariant.ProHost,
    },
  ],
} as const;

export const hostingGuideSidebar = { sidebar };
