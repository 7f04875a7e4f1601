/*
 * Picks the card, if there is one, that tells a member how the sharing of benefits stands on a
 * trip. The member's own type decides first; free places, and passengers who could still take one,
 * then decide between offering to share and showing what is shared. The four cards are constants
 * handed out as they are, so the same position gives the same object and a caller must not change
 * it.
 */
import type { CopyId } from '@/core/copy/dictionary';
import { FriendsAndFamilyType } from '@/extras/benefits/eligibilityFF';
import type { Sharing } from '../useSharing';

export interface SharingCard {
  badgeTitle: CopyId;
  message: CopyId;
  shareMessage?: CopyId;
  buttonTitle: CopyId;
  /** The button shares, or lets the member choose with whom; else it shows what is shared. */
  isToShare: boolean;
}

const TO_SHARE: SharingCard = {
  badgeTitle: 'TH_F&F_COMPONENTE_BADGE_NEW',
  message: 'TH_F&F_COMPONENTE_SHARED_BENEFITS_PARTIAL_DESCRIPTION',
  shareMessage: 'TH_F&F_COMPONENTE_BADGE_INLINE_TT',
  buttonTitle: 'TH_F&F_COMPONENTE_SHARED_BENEFITS_PARTIAL_BOTON',
  isToShare: true,
};

const SHARED: SharingCard = {
  badgeTitle: 'TH_F&F_COMPONENTE_BADGE_INLINE',
  message: 'TH_F&F_COMPONENTE_SHARED_BENEFITS_DESCRIPTION',
  buttonTitle: 'TH_F&F_COMPONENTE_SHARED_BENEFITS_BOTON',
  isToShare: false,
};

const RECEIVED: SharingCard = {
  badgeTitle: 'TH_F&F_COMPONENTE_BADGE_CONGRATULATIONS',
  message: 'TH_F&F_COMPONENTE_CONGRATULATIONS_DESCRIPTION',
  shareMessage: 'TH_F&F_COMPONENTE_BADGE_SHARED_BENEFITS',
  buttonTitle: 'TH_F&F_COMPONENTE_CONGRATULATIONS_BOTON',
  isToShare: false,
};

const ON_OFFER: SharingCard = {
  badgeTitle: 'TH_F&F_COMPONENTE_BADGE_GREAT_NEWS',
  message: 'TH_F&F_COMPONENTE_GREAT_NEWS_DESCRIPTION',
  shareMessage: 'TH_F&F_COMPONENTE_BADGE_INLINE',
  buttonTitle: 'TH_F&F_COMPONENTE_GREAT_NEWS_BOTON',
  isToShare: true,
};

type Position = Pick<Sharing, 'eligible' | 'me' | 'placesLeft' | 'selected' | 'withoutNumber'>;

/** What the trip tells the member of the sharing; nothing where it does not concern them. */
export function sharingCardOf({
  eligible,
  me,
  placesLeft,
  selected,
  withoutNumber,
}: Position): SharingCard | undefined {
  // A free place is not enough: somebody must be able to take it, now or after adding a number.
  // One place, nobody eligible and one passenger without a number gives true; no places gives
  // false, however many wait.
  const isOpen = placesLeft > 0 && eligible.length + withoutNumber.length > 0;
  switch (me?.friendsAndFamilyType) {
    case FriendsAndFamilyType.TOP_TIER:
      if (isOpen) return TO_SHARE;
      // Reached only when no further sharing is possible; a sharer with one companion selected and
      // a place still to fill has already got TO_SHARE.
      return selected.length > 0 ? SHARED : undefined;
    case FriendsAndFamilyType.SELECTED:
      return RECEIVED;
    case FriendsAndFamilyType.ELIGIBLE:
      return isOpen ? ON_OFFER : undefined;
    default:
      return undefined;
  }
}
