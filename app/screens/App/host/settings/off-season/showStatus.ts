import type { RootRoutes } from '@/core/navigation/routes';
import { whereabouts } from '@/core/navigation/whereabouts';

/** Leads from the off season to the listing's status. That of another one may lie beneath, and stays there. */
export const showStatus = (params: RootRoutes['ListingStatus']) =>
  whereabouts.returnFrom(['GoOffseason'], 'ListingStatus', params, whereabouts.frontKey());
