import styled from 'styled-components/native';
import type { Copy, CopyOptions } from '@/core/copy/translate';
import { TextBase } from '../text/TextBase';

/** So that a word like "Acompañantes" stays whole on the narrowest phones. */
const LARGEST = 1.4;
/** A route and its days stay on one line, but for the narrowest phones. */
const LARGEST_DETAIL = 1.2;

interface HeaderTitleProps {
  title: Copy;
  titleOptions?: CopyOptions;
  /** False where the screen begins with a heading of its own. */
  isHeading?: boolean;
  detail?: string;
  /** Quiet letters would drown in a picture. */
  isOnPicture?: boolean;
  testID?: string;
}

/** The title of a header and, below it, whom or which flight the screen is about. */
export function HeaderTitle(props: HeaderTitleProps) {
  const { detail, isHeading = true, isOnPicture = false, testID, title, titleOptions } = props;
  return (
    <Titles testID={testID}>
      <TextBase
        copyID={title}
        copyIDOptions={titleOptions}
        textType="body2"
        align="center"
        maxFontScaling={LARGEST}
        role={isHeading ? 'heading' : undefined}
      />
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
