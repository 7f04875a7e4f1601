import styled from 'styled-components/native';
import type { Copy } from '@/core/copy/translate';
import { TextBase } from '../text/TextBase';

const LARGEST = 1.5;
/** A route and its days stay on one line, but for the narrowest phones. */
const LARGEST_DETAIL = 1.2;

interface HeaderTitleProps {
  title: Copy;
  detail?: string;
  /** Quiet letters would drown in a picture. */
  isOnPicture?: boolean;
  testID?: string;
}

/** The title of a header and, below it, whom or which flight the screen is about. */
export function HeaderTitle({ detail, isOnPicture = false, testID, title }: HeaderTitleProps) {
  return (
    <Titles testID={testID}>
      <TextBase copyID={title} textType="body2" align="center" maxFontScaling={LARGEST} role="heading" />
      {!!detail && (
        <TextBase
          fontColor={isOnPicture ? 'TextPrimary' : 'TextSeconday'}
          align="center"
          numberOfLines={2}
          maxFontScaling={LARGEST_DETAIL}
          isMasked
        >
          {detail}
        </TextBase>
      )}
    </Titles>
  );
}

const Titles = styled.View`
  align-self: stretch;
`;
