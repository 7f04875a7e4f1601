import type { ReactElement } from 'react';
import { Fragment, useEffect, useRef, useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, Text, View } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import type { AirportRecord } from '@/core/cms/airports/record';
import type { Copy } from '@/core/copy/translate';
import { News } from '@/design-system/components/alerts/News';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { useScrollEnd } from '@/design-system/components/containers/AboveBar';
import { HORIZONTAL_PADDING, VERTICAL_PADDING } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';
import { useTextScale } from '@/design-system/components/text/useTextScale';
import { CORNER_RADIUS } from '@/design-system/theme/looks';
import type { TextType } from '@/design-system/theme/typography';
import { textStyles } from '@/design-system/theme/typography';
import { useFrame } from '@/platform/frame';
import { isMexicanAirport } from './matchAirports';

export interface AirportSection {
  title: Copy;
  data: readonly AirportRecord[];
}

interface AirportListProps {
  sections: readonly AirportSection[];
  onPress: (code: string) => void;
  /** In place of the usual line that nothing was found. */
  empty?: ReactElement;
}

/** Height of a row in the usual size of text. */
const ROW_HEIGHT = 67;
const FONT_SCALING = 2;

/**
 * Airports under their headings; a section without any is not shown. Every letter that is typed draws it again, so it
 * holds one screenful until it is scrolled, where a virtual list would draw three and measure each row.
 */
export function AirportList({ sections, onPress, empty }: AirportListProps) {
  const { height } = useFrame();
  const list = useRef<ScrollView>(null);
  const [screensScrolled, setScreensScrolled] = useState(0);
  const rows = sections.flatMap(({ title, data }) =>
    data.map((airport, index) => ({ airport, title, isFirst: index === 0 })),
  );
  const drawn = Math.ceil(((1 + 2 * screensScrolled) * height) / ROW_HEIGHT);

  const found = `${rows[0]?.airport.code} ${rows.length}`;
  // biome-ignore lint/correctness/useExhaustiveDependencies: other airports start at the top
  useEffect(() => {
    list.current?.scrollTo({ y: 0, animated: false });
  }, [found]);

  return (
    <ScrollView
      ref={list}
      keyboardShouldPersistTaps="handled"
      // Not the list's own dismiss mode: in the browser that ends the typing when the list jumps to its top.
      onTouchMove={() => Keyboard.dismiss()}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) =>
        setScreensScrolled(Math.ceil(Math.max(nativeEvent.contentOffset.y, 0) / height))
      }
      contentContainerStyle={[styles.list, useScrollEnd(VERTICAL_PADDING)]}
    >
      {rows.slice(0, drawn).map(({ airport, isFirst, title }, place) => (
        // Rows are told apart by their place: a typed letter then changes their words instead of making new rows.
        <Fragment key={place}>
          {isFirst && <Heading copyID={title} textType="footnote" fontColor="TextSeconday" role="heading" />}
          <AirportRow airport={airport} isFirst={isFirst} onPress={onPress} />
        </Fragment>
      ))}
      {rows.length === 0 &&
        (empty ?? (
          <News role="alert">
            <Heading copyID="CKI_FLIGHT_STATUS_NO_ATOS" textType="body1" fontColor="TextSeconday" />
          </News>
        ))}
    </ScrollView>
  );
}

function typeOf(type: TextType, scale: number, color: string) {
  const { fontFamily, fontSize, lineHeight } = textStyles.medium[type];
  return { color, fontFamily, fontSize: fontSize * scale, lineHeight: lineHeight * scale };
}

interface AirportRowProps extends Pick<AirportListProps, 'onPress'> {
  airport: AirportRecord;
  isFirst: boolean;
}

/** Built of plain parts, because each letter that is typed draws a screenful of these rows. */
function AirportRow({ airport, isFirst, onPress }: AirportRowProps) {
  const { airportName, city, code, country = '' } = airport;
  const { Background, Elements, Text: ink } = useTheme().colors;
  const scale = useTextScale(FONT_SCALING);
  const scaling = { allowFontScaling: scale === 1, maxFontSizeMultiplier: FONT_SCALING };
  return (
    <>
      {!isFirst && <View style={[styles.separator, { backgroundColor: Elements.DivideInPage }]} />}
      <Touchable onPress={() => onPress(code)} style={styles.row}>
        <View style={styles.names}>
          <Text {...scaling} style={typeOf('body2', scale, ink.TextPrimary)}>
            {!country || isMexicanAirport(country) ? city : `${city}, ${country}`}
          </Text>
          <Text {...scaling} style={typeOf('body3', scale, ink.TextSeconday)}>
            {airportName}
          </Text>
        </View>
        <View style={[styles.code, { backgroundColor: Background.Background1 }]}>
          <Text {...scaling} style={typeOf('footnote', scale, ink.TextPrimary)}>
            {code}
          </Text>
        </View>
      </Touchable>
    </>
  );
}

const Heading = styled(TextBase)`
  padding: 24px 0px 4px;
`;

const styles = StyleSheet.create({
  list: { paddingHorizontal: HORIZONTAL_PADDING },
  // Wider than its line, so that the focus frame does not touch the words.
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    marginHorizontal: -8,
    paddingHorizontal: 8,
    paddingVertical: 12,
  },
  names: { flex: 1 },
  code: {
    alignItems: 'center',
    minWidth: 56,
    paddingHorizontal: 8,
    paddingVertical: 6,
    borderRadius: CORNER_RADIUS,
  },
  separator: { height: 1 },
});
