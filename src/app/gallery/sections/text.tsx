/*
 * Shows the text component in every medium style, then its figures, colours and links. The style
 * samples are built from the theme's own table, so a style added to `textStyles.medium` appears
 * here without a change. The rest are fixed examples, some with copy keys and some with literal
 * text passed through `asIs`.
 */
import { asIs } from '@/core/copy/translate';
import { GapView } from '@/design-system/components/layout/GapView';
import { LinkButton } from '@/design-system/components/text/LinkButton';
import { TextBase } from '@/design-system/components/text/TextBase';
import type { TextType } from '@/design-system/theme/typography';
import { textStyles } from '@/design-system/theme/typography';
import { Sample } from '../Sample';

/**
 * `Object.keys` returns plain strings, hence the cast. A style that exists only in another weight
 * isn't listed.
 */
const types = Object.keys(textStyles.medium) as TextType[];

/**
 * Gives the links in the privacy text a handler, so that pressing one leads nowhere.
 */
const nothing = () => undefined;

/**
 * Each style is headed by its name, size and line height, so size 16 with line height 24 reads
 * `16/24`. The two times stand under each other because `11:10` has narrow figures: with equal
 * widths, its colon lines up with that of `08:45`.
 */
export function TextSection() {
  return (
    <GapView verticalSpacing={2}>
      {types.map((type) => (
        <Sample
          key={type}
          name={`${type} ${textStyles.medium[type].fontSize}/${textStyles.medium[type].lineHeight}`}
        >
          <TextBase copyID={asIs('Mexico City – Cancún')} textType={type} />
        </Sample>
      ))}
      <Sample name="Figures of equal width">
        {['11:10', '08:45'].map((time) => (
          <TextBase key={time} copyID={asIs(time)} textType="largeTitle4" hasEqualFigures />
        ))}
      </Sample>
      <Sample name="Colours">
        <TextBase copyID="TH_ERROR_UNABLE_TO_LOAD_INFO" />
        <TextBase copyID="TH_ERROR_UNABLE_TO_LOAD_INFO" fontColor="TextSeconday" />
        <TextBase copyID="TH_ERROR_UNABLE_TO_LOAD_INFO" fontColor="TextSuccess" />
        <TextBase copyID="TH_ERROR_UNABLE_TO_LOAD_INFO" fontColor="TextCanceled" />
        <TextBase copyID="TH_ERROR_UNABLE_TO_LOAD_INFO" fontColor="TextTransfer" />
        <TextBase copyID={asIs('10:00')} textDecorationLine="line-through" hasOpacity />
      </Sample>
      <Sample name="Links, and a part in a colour of its own">
        <TextBase copyID="BKN_REVIEW_ITINERARY_PRIVACY" onPressLinkTag={nothing} />
        <TextBase>
          <LinkButton text="https://example.com" />
        </TextBase>
        <TextBase>
          <LinkButton copyID={asIs('CKI_PASSENGERINFO_CHANGE_DETAILS')} text="55 5133 4000" />
        </TextBase>
        <TextBase
          copyID="TH_HERTZ_BANNER_REDIRECT_PRICE"
          copyIDOptions={{ pricebase: '$450 MXN' }}
          tagColor="TextSuccess"
        />
      </Sample>
    </GapView>
  );
}
