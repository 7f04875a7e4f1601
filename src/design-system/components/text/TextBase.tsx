/*
 * Turns a copy id, children or both into one styled native text. `copyParts` looks the copy up and
 * gives a tree of strings and tags, which `draw` walks recursively, making a nested text or a
 * `LinkButton` of each tag. String children go through the same `draw`, so they get the same
 * line-break rules, but their tags are not read. The size limit is worked out first, since both
 * the native scaling props and the component's own `$scale` depend on it.
 */
import type { ReactNode, Ref } from 'react';
import type { Text, TextProps } from 'react-native';
import type { Copy, CopyOptions } from '@/core/copy/translate';
import { useTranslate } from '@/core/copy/translate';
import type { GridCell } from '@/design-system/components/layout/gridCell';
import type { FSClass } from '@/design-system/components/testing/sessionReplay';
import { getFSClass, replayProps } from '@/design-system/components/testing/sessionReplay';
import { getTextLabel } from '@/design-system/components/testing/testIds';
import type { TextType } from '@/design-system/theme/typography';
import { useHeading } from '@/platform/reader';
import { copyParts } from './copyParts';
import type { CopyPart } from './copyTags';
import { plainText, wholeParts } from './copyTags';
import type { LinkLook, LinkMetrics } from './LinkButton';
import { LinkButton } from './LinkButton';
import { largestScaleOf } from './largestScale';
import type { TextLook } from './TextBase.styles';
import { BoldStyled, ColorStyled, PStyled, TextBaseStyled, UnderlineStyled } from './TextBase.styles';
import type { TextColor } from './textColor';
import { useTextScale } from './useTextScale';
import { wholeWords } from './wholeWords';

export interface TextBaseProps extends Omit<TextProps, 'children'>, GridCell, LinkLook, LinkMetrics {
  ref?: Ref<Text>;
  copyID?: Copy;
  /** Values for the placeholders of the copy. */
  copyIDOptions?: CopyOptions;
  /** The content; after a copy id it follows the copy's text. */
  children?: ReactNode;
  /**
   * Sets font, size, line height and letter spacing; a type missing from the theme's medium styles
   * is drawn as `body3`.
   */
  textType?: TextType;
  fontColor?: TextColor;
  reverseColor?: boolean;
  hasOpacity?: boolean;
  align?: TextLook['$align'];
  textDecorationLine?: TextLook['$textDecorationLine'];
  textTransform?: TextLook['$textTransform'];
  skipLineHeight?: boolean;
  /** How far the device's font size may enlarge the text. */
  maxFontScaling?: number;
  /**
   * Replaces the font family of `textType`; size and line height stay.
   */
  bold?: boolean;
  /** Figures of equal width, for times, gates, seats and amounts in columns. */
  hasEqualFigures?: boolean;
  /** Colour of the copy's `color` tag: a token's name, or a colour of its own. */
  tagColor?: string;
  /** Runs when the copy's link is pressed, instead of opening its target. */
  onPressLinkTag?: () => void;
  /**
   * Serves as the test id when `testID` is missing, and as the element name in the replay when
   * `idFs` is missing.
   */
  idTest?: string;
  idFs?: string;
  isMasked?: boolean;
  /** Takes the place of the class that `isMasked` gives. */
  fsClass?: FSClass;
}

/** The one text component: shows a copy id in the traveller's language, or plain words. */
export function TextBase({
  copyID,
  copyIDOptions,
  children,
  textType = 'body3',
  fontColor = 'TextPrimary',
  reverseColor = false,
  hasOpacity = false,
  align = 'left',
  textDecorationLine = 'none',
  textTransform,
  skipLineHeight = false,
  maxFontScaling,
  bold = false,
  hasEqualFigures = false,
  tagColor = 'TextPrimary',
  linkTagType,
  linkTagFontColor,
  onPressLinkTag,
  dataForMetrics,
  screenForMetrics,
  testID,
  idTest,
  idFs,
  isMasked = false,
  fsClass = getFSClass(isMasked),
  colWidth: _colWidth,
  emptyColumn: _emptyColumn,
  ...nativeProps
}: TextBaseProps) {
  const translateNow = useTranslate();
  // A missing or empty id gives no parts, so the children stand alone without a blank before them.
  const parts = copyID ? copyParts(translateNow, copyID, copyIDOptions) : [];
  // On a phone 312 points wide, body text asked to grow to 2 stops at 2 * 312 / 390 = 1.6; a large
  // title is held to 2 * 312 / 470, about 1.33. The result is never below 1 on phones.
  const largestScale = largestScaleOf(maxFontScaling, textType);
  const scale = useTextScale(largestScale);
  const link = { copyID, linkTagType, linkTagFontColor, dataForMetrics, screenForMetrics };

  const draw = (part: CopyPart, index: number): ReactNode => {
    if (typeof part === 'string') return wholeWords(wholeParts(part));
    // A lone piece is passed on bare, not in an array, because `LinkButton` takes its children as
    // the link's words only when they are a string. An empty tag yields an empty array.
    const content = part.parts.length === 1 ? draw(part.parts[0] ?? '', 0) : part.parts.map(draw);
    // The cases cover each tag that `readTags` knows; a tag added there needs a case here, or its
    // content would not be drawn.
    switch (part.tag) {
      case 'bold':
        return <BoldStyled key={index}>{content}</BoldStyled>;
      case 'color':
        return (
          <ColorStyled key={index} $tagColor={tagColor}>
            {content}
          </ColorStyled>
        );
      case 'underline':
        return <UnderlineStyled key={index}>{content}</UnderlineStyled>;
      case 'p':
        return <PStyled key={index}>{content}</PStyled>;
      case 'linkTag':
        // `plainText` supplies the words when the content is more than a string, as with bold
        // inside the link. Without words and without an address for the copy id, the link draws
        // nothing.
        return (
          <LinkButton key={index} {...link} text={plainText(part.parts)} onPress={onPressLinkTag}>
            {content}
          </LinkButton>
        );
    }
  };

  // The device may scale the text only while `scale` is 1; otherwise the letters would grow twice,
  // once by `$scale` and once natively. `nativeProps` come after the computed props, so a caller's
  // own `accessibilityLabel` wins, but before `ref`, which must stay the one from `useHeading`.
  return (
    <TextBaseStyled
      testID={testID ?? idTest}
      accessibilityLabel={getTextLabel(testID)}
      maxFontSizeMultiplier={largestScale}
      allowFontScaling={scale === 1 && largestScale > 1}
      {...replayProps({ fsClass, element: idFs ?? idTest })}
      {...nativeProps}
      ref={useHeading(nativeProps.role, nativeProps.ref)}
      $textType={textType}
      $fontColor={fontColor}
      $reverseColor={reverseColor}
      $hasOpacity={hasOpacity}
      $align={align}
      $textDecorationLine={textDecorationLine}
      $textTransform={textTransform}
      $skipLineHeight={skipLineHeight}
      $isBold={bold}
      $hasEqualFigures={hasEqualFigures}
      $scale={scale}
    >
      {parts.map(draw)}
      {parts.length > 0 && hasContent(children) && ' '}
      {typeof children === 'string' ? draw(children, 0) : children}
    </TextBaseStyled>
  );
}

/**
 * Decides on the blank between copy and children. A plain truth test would not do: the number 0 is
 * drawn, so it needs its blank too.
 */
const hasContent = (children: ReactNode): boolean =>
  children !== undefined && children !== null && children !== false && children !== '';
