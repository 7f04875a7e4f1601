/*
 * Shows a titled note beside a pass, with a button below it if there is a link. BPInfoBanner picks
 * at most one such note from the state it is given, in a fixed order: not eligible, then selectee,
 * then remote position; if none applies it draws nothing. InfoBanner knows nothing of these cases
 * and hands a press back to the caller together with the link.
 */
import styled from 'styled-components/native';
import type { Copy, CopyOptions } from '@/core/copy/translate';
import { asIs } from '@/core/copy/translate';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { SkeletonWrapper } from '@/design-system/components/skeletons/SkeletonWrapper';
import { getTextLabel } from '@/design-system/components/testing/testIds';
import { TextBase } from '@/design-system/components/text/TextBase';
import { cardGround } from '@/design-system/theme/cardGround';
import CustomIcon from '@/icons/CustomIcon';

interface InfoBannerProps {
  title: Copy;
  description: Copy;
  copyIDOptions?: CopyOptions;
  link?: string;
  /**
   * Receives the same `link` that made the button appear. The button depends on `link` alone, so
   * the two props belong together.
   */
  onLinkPress?: (link: string) => void;
  testID?: string;
}

/** A note beside a pass. */
export function InfoBanner({
  title,
  description,
  copyIDOptions,
  link = '',
  onLinkPress,
  testID,
}: InfoBannerProps) {
  // Title and description are both given the same options, so one set of values has to serve the
  // placeholders of both.
  return (
    <Box testID={testID} accessibilityLabel={getTextLabel(testID)}>
      <TextBase copyID={title} copyIDOptions={copyIDOptions} textType="headline" />
      <TextBase
        copyID={description}
        copyIDOptions={copyIDOptions}
        textType="callout1"
        fontColor="TextSeconday"
      />
      {link !== '' && (
        <AppButton
          appearance="text"
          copyID="CKI_CONFIRMATION_MORE_INFO"
          iconRight={<CustomIcon name="SystemControlsLinkout16" />}
          customLeftTextAppearanceContainer
          isSmall
          onPress={() => onLinkPress?.(link)}
        />
      )}
    </Box>
  );
}

interface BPInfoBannerProps {
  isElegibleForBP?: boolean;
  isLoadingElegibilityInfo?: boolean;
  /**
   * Finished text rather than a copy ID, which is why it goes through `asIs` below; a missing one
   * becomes an empty description.
   */
  descriptionInelegibleBP?: string;
  linkInelegibleBP?: string;
  handleOpenLink?: (link: string) => void;
  isSelectee?: boolean;
  showBannerRemotePosition?: boolean;
}

/** The one thing that the holder of a pass has to know beyond it, if there is any. */
export function BPInfoBanner(state: BPInfoBannerProps) {
  // An undefined flag counts as not eligible, so the later cases are reached only when the caller
  // passes true. The loading state matters in this branch alone.
  if (!state.isElegibleForBP) {
    return (
      <SkeletonWrapper isLoading={state.isLoadingElegibilityInfo} width="100%">
        <InfoBanner
          title="CKI_BOARDINGPASS_MODAL_TITLE"
          description={asIs(state.descriptionInelegibleBP ?? '')}
          link={state.linkInelegibleBP}
          onLinkPress={state.handleOpenLink}
        />
      </SkeletonWrapper>
    );
  }
  if (state.isSelectee)
    return <InfoBanner title="CKI_BOARDINGPASS_MODAL_TITLE" description="CKI_BOARDING_PASS_SELECTEE" />;
  // Comes last: a selectee whose flight leaves from a remote position sees only the selectee note.
  if (!state.showBannerRemotePosition) return null;
  return (
    <InfoBanner
      title="CKI_BOARDING_PASS_REMOTE_POSITION_TITLE"
      description="CKI_BOARDING_PASS_REMOTE_POSITION_DESCRIPTION"
    />
  );
}

const Box = styled.View`
  gap: 8px;
  padding: 16px;
  ${cardGround}
`;
