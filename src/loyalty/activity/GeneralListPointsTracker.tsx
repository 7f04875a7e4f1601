import type { CopyId } from '@/core/copy/dictionary';
import { CardList } from '@/design-system/components/flow/cards';
import { PriceRow } from '@/design-system/components/flow/rows';
import CustomIcon from '@/icons/CustomIcon';
import type { IconName } from '@/icons/iconNames';
import { useProfileTrackerViewModel } from '@/member/tiers/useProfileTrackerViewModel';

/** One kind of points or flights, with how many. */
export interface InformationPoints {
  icon: IconName;
  title: CopyId;
  points: string;
  /** What these points or flights are good for. */
  content?: CopyId;
}

/** Rows of points, their icons in the colour of the member's level. */
export function GeneralListPointsTracker({ information }: { information: InformationPoints[] }) {
  const { colorTier } = useProfileTrackerViewModel();
  return (
    <CardList>
      {information.map(({ content, icon, points, title }) => (
        <PriceRow
          key={title}
          icon={<CustomIcon name={icon} color={colorTier} />}
          title={title}
          detail={content}
          amount={points}
        />
      ))}
    </CardList>
  );
}
