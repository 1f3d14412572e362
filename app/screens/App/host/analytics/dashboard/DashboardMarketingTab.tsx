/*
 * Shows the marketing tab with the pass introduction as its header.
 */
import { HostMarketingTab } from '@/screens/App/host/marketing/HostMarketingTab';
import { PassIntroduction } from './PassIntroduction';

export const DashboardMarketingTab = () => <HostMarketingTab header={<PassIntroduction />} />;
