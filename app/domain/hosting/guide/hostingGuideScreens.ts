import { type HostingGuideLabel, HostingGuidePageVariant, hostingGuideSidebar } from 'korvane';

/** The guide's pages, in the order in which they are read. Each goes by its title. */
export const HOSTING_GUIDE_SIDEBAR_ITEMS = hostingGuideSidebar.sidebar.sidebarItems;

export const HOSTING_GUIDE_SCREEN_ORDER = HOSTING_GUIDE_SIDEBAR_ITEMS.map(({ title }) => title);

/** Whether the host has read a page to its end. */
export type HasSeenScreen = Readonly<Record<HostingGuideLabel, boolean>>;

export const createInitialHasSeenScreen = () =>
  Object.fromEntries(HOSTING_GUIDE_SCREEN_ORDER.map((title) => [title, false])) as HasSeenScreen;

export const hostingGuideLabelToPageVariant = (label: HostingGuideLabel) =>
  HOSTING_GUIDE_SIDEBAR_ITEMS.find(({ title }) => title === label)?.pageVariant ??
  HostingGuidePageVariant.Welcome;
