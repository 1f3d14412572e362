import { withDebugMenu } from '@/screens/App/debug/withDebugMenu';
import { tabDrawings } from '@/screens/App/navigation/tabDrawings';
import { tabOptions } from '@/screens/App/navigation/tabOptions';

/** The last tab is named after the space that the host manages. */
export const useManageTabOptions = () => withDebugMenu(tabOptions('My Space', tabDrawings.manage));
