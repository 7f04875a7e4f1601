/*
 * Draws found places as pressable rows in which the typed text stands out in bold. It keeps no
 * state: the caller passes the suggestions and the typed text, and a press hands back the id of
 * the row. The address modal uses it for streets and the billing form for postal codes. The modal
 * reports a failed look-up in its own note, while the form passes `hasFailed` to have it told
 * under the rows.
 */
import { View } from 'react-native';
import styled from 'styled-components/native';
import { Alert } from '@/design-system/components/alerts/Alert';
import { News } from '@/design-system/components/alerts/News';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';
import { useTheme } from '@/design-system/theme/GlobalThemeContext';
import type { TextType } from '@/design-system/theme/typography';
import { PinIcon } from '@/icons/standalone/IconComponents';
import type { Suggestion } from './addresses';

interface SuggestionRowsProps {
  /**
   * Drawn in the given order. The ids serve as React keys, so they must differ within one list.
   * Street and city are joined with a comma and a null one is left out, so a row without a street
   * starts with its city.
   */
  suggestions: Suggestion[];
  /** What was typed; it stands out in each row. */
  highlight: string;
  /** The row that was chosen could not be looked up. */
  hasFailed?: boolean;
  /**
   * Gets the `id` of the suggestion, which `extractAddressData` copies from the `place_id` of the
   * prediction.
   */
  onSelect: (placeId: string) => void;
}

/** What the address search has found. */
export function SuggestionRows({ suggestions, highlight, hasFailed, onSelect }: SuggestionRowsProps) {
  const { IconSecondary } = useTheme().theme.colors.IconsNew;
  return (
    <View>
      {suggestions.map(({ city, id, state, street }) => (
        <PlaceElement key={id} onPress={() => onSelect(id)}>
          <PinIcon color={IconSecondary} />
          <Words>
            <TextHighlighted
              value={[street, city].filter(Boolean).join(', ')}
              highlight={highlight}
              textType="body1"
            />
            {state && (
              <TextBase textType="callout1" fontColor="TextSeconday" isMasked>
                {state}
              </TextBase>
            )}
          </Words>
        </PlaceElement>
      ))}
      {hasFailed && (
        <Note role="alert">
          <Alert
            alertType="alert"
            copyID="ZQR_AUTOCOMPLETE_DETAILS_ERROR"
            textType="body3"
            fontColor="TextSeconday"
          />
        </Note>
      )}
    </View>
  );
}

export function TextHighlighted({
  value,
  highlight,
  textType,
}: {
  value: string;
  highlight?: string;
  textType: TextType;
}) {
  // Null (no hit) and an empty match (nothing typed) both end in the plain value below.
  const parts = useHighlightedText(value, highlight);
  return (
    <TextBase textType={textType} isMasked>
      {parts?.match ? (
        <>
          {parts.before}
          <TextBase textType={textType} bold isMasked>
            {parts.match}
          </TextBase>
          {parts.after}
        </>
      ) : (
        value
      )}
    </TextBase>
  );
}

/** A text around the first place at which it holds another, whatever their case. */
export function useHighlightedText(value: string, highlight = '') {
  // Searched in lower case but cut from the original, so the row keeps its spelling: 'calle rob'
  // in 'Calle Roble 12, Guadalajara' gives start 0 and end 9, the match 'Calle Rob' and the rest
  // 'le 12, Guadalajara'. An empty highlight is found at 0 and gives an empty match.
  const start = value.toLowerCase().indexOf(highlight.toLowerCase());
  if (start < 0) return null;
  const end = start + highlight.length;
  return { before: value.slice(0, start), match: value.slice(start, end), after: value.slice(end) };
}

const PlaceElement = styled(Touchable)`
  flex-direction: row;
  align-items: center;
  gap: ${1.5 * GAP_SIZE}px;
  padding: ${1.5 * GAP_SIZE}px 0px;
  border-bottom-width: 1px;
  border-bottom-color: ${({ theme }) => theme.colors.Elements.DivideInPage};
`;

const Note = styled(News)`
  padding-top: ${GAP_SIZE}px;
`;

const Words = styled.View`
  flex: 1;
`;
