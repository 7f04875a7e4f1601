/*
 * Draws the message part of a refusal: a picture, a title and a description, centred one under the
 * other. While the description is still being fetched a spinner takes its place, and the picture
 * and title are drawn meanwhile. The same message serves a bottom sheet and a whole screen, where
 * picture and title are larger. The buttons belong to whoever renders it.
 */
import { ActivityIndicator } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import type { Copy } from '@/core/copy/translate';
import { useTranslate } from '@/core/copy/translate';
import { HORIZONTAL_PADDING, VERTICAL_PADDING } from '@/design-system/components/layout/grid';
import type { TextBaseProps } from '@/design-system/components/text/TextBase';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import { CMSPicture } from '@/reservation/flight-details/CMSPicture';

/** A text that has to be asked for: a spinner until it is there. */
export function CustomAsyncCopy({ isLoading = false, ...text }: TextBaseProps & { isLoading?: boolean }) {
  const { colors } = useTheme();
  // Only the spinner needs this, as its spoken label, but hooks have to run before the early
  // return below.
  const translate = useTranslate();
  if (!isLoading) return <TextBase {...text} />;
  return (
    <ActivityIndicator color={colors.Text.TextSeconday} aria-label={translate('GENERAL_LOADER_LOADING')} />
  );
}

interface AdviceProps {
  title: Copy;
  description: Copy;
  /** The address of a picture; without one the app's own stands there. */
  imageURL?: string | null;
  isLoading?: boolean;
  isScreen?: boolean;
}

/** Why something cannot be done in the app, and what to do instead. */
export function Advice({ description, imageURL, isLoading, isScreen = false, title }: AdviceProps) {
  // Applies to a picture from an address only; the app's own icon takes no size from here.
  const size = isScreen ? 104 : 60;
  return (
    <AdviceWrapper>
      {imageURL ? (
        <CMSPicture uri={imageURL} width={size} height={size} />
      ) : (
        <CustomIcon name="BrandedStoriesEarlycheckin60" />
      )}
      <TextBase copyID={title} textType={isScreen ? 'largeTitle3' : 'title3'} align="center" role="heading" />
      <CustomAsyncCopy
        copyID={description}
        isLoading={isLoading}
        textType="body1"
        fontColor="TextSeconday"
        align="center"
      />
    </AdviceWrapper>
  );
}

/**
 * Growing into the free height is what lets a short message sit in the middle of a screen.
 */
const AdviceWrapper = styled.View`
  flex-grow: 1;
  align-items: center;
  justify-content: center;
  gap: 16px;
  padding-bottom: 8px;
`;

export const ModalBody = styled.View`
  gap: 16px;
  padding: 16px ${HORIZONTAL_PADDING}px ${VERTICAL_PADDING}px;
`;
