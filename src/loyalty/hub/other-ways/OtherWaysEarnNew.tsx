import { webPage } from '@/core/config/webPages';
import type { CopyId } from '@/core/copy/dictionary';
import { SectionNotLoaded } from '@/design-system/components/errors/SectionNotLoaded';
import { Column } from '@/design-system/components/flow/cards';
import { TextBase } from '@/design-system/components/text/TextBase';
import type { IconName } from '@/icons/iconNames';
import { ActionTypeEnum } from '@/loyalty/common/callToAction';
import type { OwnItem } from './ActionListItem';
import { ActionListItem } from './ActionListItem';
import { useOtherWaysRedeemViewModel } from './useOtherWaysRedeemViewModel';

const own = (title: CopyId, subtitle: CopyId, icon: IconName, actionType: string, ctaButton: string) =>
  ({
    title,
    subtitle,
    icon,
    iconDark: icon,
    iconLight: icon,
    actionType,
    ctaButton,
    textButton: '',
    allTappable: true,
    isBottomSheet: false,
  }) satisfies OwnItem;

/** The app's own way, the same for every tier. To all that was earned a row beside the balance leads. */
const OWN_ITEMS = [
  own(
    'ZQR_REVAMP_TITLE_RETROACTIVE',
    'ZQR_REVAMP_SUBTITLED_RETROACTIVE',
    'SystemControlsLinkout24',
    ActionTypeEnum.wrapper,
    // The Spanish page, whatever the app speaks.
    webPage('claimPoints', 'es'),
  ),
];

/** More ways to points: those of the editors, or the app's own. */
export function OtherWaysEarnNew({ isOwn = false }: { isOwn?: boolean }) {
  const { isError, isLoading, items, refetch } = useOtherWaysRedeemViewModel();
  const shown = isOwn ? OWN_ITEMS : items;
  if (shown.length === 0 && !isLoading && !isError) return null;
  if (shown.length === 0)
    return (
      <SectionNotLoaded isLoading={isLoading} text="ZQR_HUB_WAYS_NOT_LOADED" retry={refetch} height={96} />
    );
  return (
    <Column $gap={8}>
      <TextBase
        copyID={isOwn ? 'ZQR_HUB_YOUR_POINTS' : 'ZQR_HUB_WAYS_TO_EARN'}
        textType="title4"
        role="heading"
      />
      {shown.map((item) => (
        <ActionListItem key={item.title} {...item} />
      ))}
    </Column>
  );
}
