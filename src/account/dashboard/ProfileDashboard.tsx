import { LazyScreen } from '@/design-system/components/screens/LazyScreen';
import { fromAccountFlow } from '../loadAccountFlow';
import type { DashboardProps } from './dashboardProps';
import { Loading } from './Loading';

const load = fromAccountFlow('ZQRewardsHome');

/** The loyalty home for whoever shows it in a modal; it is loaded on first use. */
export const ProfileDashboard = (props: DashboardProps) => (
  <LazyScreen
    load={load}
    props={{ ...props, testID: 'pro_elm_zqrewardshome_profiledashboardview_testid' }}
    fallback={<Loading testID="pro_elm_loading_profiledashboardview_testid" />}
  />
);
