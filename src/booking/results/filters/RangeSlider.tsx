/*
 * Lets a user drag two knobs along a track to set a price range. The slider holds only its
 * measured width; the range belongs to the caller, who gets a new pair through onChange and must
 * pass it back for a knob to move. Each thumb turns a drag or a key step into an amount, and its
 * limits keep it one step away from the other.
 */
import { useRef, useState } from 'react';
import type { GestureResponderEvent } from 'react-native';
import styled from 'styled-components/native';
import { useTranslate } from '@/core/copy/translate';
import { formatPriceCurrency } from '@/core/money/money';
import { TextBase } from '@/design-system/components/text/TextBase';
import { TOUCH_SIZE } from '@/design-system/theme/looks';
import type { PriceRange } from './filters';
import { sliderKeys } from './sliderKeys';

const STEP = 100;
const KNOB = 22;

interface RangeSliderProps {
  /** Further apart than a step. */
  bounds: PriceRange;
  currencyCode: string;
  value: PriceRange;
  onChange: (value: PriceRange) => void;
}

/** A lowest and a highest price on one track. */
export function RangeSlider({ currencyCode, onChange, ...range }: RangeSliderProps) {
  const [least, most] = range.bounds;
  const [from, to] = range.value;
  const [width, setWidth] = useState(0);
  // A knob's left edge travels the width less one knob, so that it stays on the track at both
  // ends. With a width of 322 and bounds of 1000 and 4000, that is 300 / 3000 = 0.1 points per
  // unit, and 2500 lies at 150. Equal bounds would divide by zero.
  const perUnit = (width - KNOB) / (most - least);
  // Until the first layout the width is 0 and perUnit negative; the floor keeps the knobs at the
  // start meanwhile.
  const placeOf = (amount: number) => Math.max(0, (amount - least) * perUnit);
  return (
    <>
      <Labels aria-hidden>
        <TextBase hasEqualFigures maxFontScaling={1.5}>
          {formatPriceCurrency(from, currencyCode)}
        </TextBase>
        <TextBase hasEqualFigures maxFontScaling={1.5}>
          {formatPriceCurrency(to, currencyCode)}
        </TextBase>
      </Labels>
      <Slider onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
        <Track />
        <Span style={{ left: placeOf(from) + KNOB / 2, width: placeOf(to) - placeOf(from) }} />
        <Thumb
          label="BKN_FILTERS_PRICE_MIN"
          limits={[least, to - STEP]}
          value={from}
          {...{ currencyCode, perUnit, place: placeOf(from) }}
          onChange={(amount) => onChange([amount, to])}
        />
        <Thumb
          label="BKN_FILTERS_PRICE_MAX"
          limits={[from + STEP, most]}
          value={to}
          {...{ currencyCode, perUnit, place: placeOf(to) }}
          onChange={(amount) => onChange([from, amount])}
        />
      </Slider>
    </>
  );
}

interface ThumbProps {
  label: 'BKN_FILTERS_PRICE_MIN' | 'BKN_FILTERS_PRICE_MAX';
  currencyCode: string;
  limits: PriceRange;
  value: number;
  /** Points of the track for one unit of money. */
  perUnit: number;
  place: number;
  onChange: (value: number) => void;
}

function Thumb(props: ThumbProps) {
  const { currencyCode, label, onChange, perUnit, place, value } = props;
  const [min, max] = props.limits;
  const translateNow = useTranslate();
  const grip = useRef({ x: 0, value });
  // Rounds first and limits afterwards, so rounding cannot carry the amount past a limit: with a
  // max of 2400, 2460 becomes 2500 and then 2400.
  const moveTo = (amount: number) => onChange(Math.min(max, Math.max(min, Math.round(amount / STEP) * STEP)));
  return (
    <Grip
      role="slider"
      aria-label={translateNow(label)}
      aria-valuemin={min}
      aria-valuemax={max}
      aria-valuenow={value}
      aria-valuetext={formatPriceCurrency(value, currencyCode)}
      {...sliderKeys((steps) => moveTo(value + steps * STEP))}
      style={{ left: place - (TOUCH_SIZE - KNOB) / 2 }}
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={({ nativeEvent }: GestureResponderEvent) => {
        // Moves are measured from where the drag began, not from the last event. At 0.1 points per
        // unit, 4 points are 40 units, which round back to no step; added up one by one, such
        // small moves would never shift the knob.
        grip.current = { x: nativeEvent.pageX, value };
      }}
      onResponderMove={({ nativeEvent }: GestureResponderEvent) =>
        moveTo(grip.current.value + (nativeEvent.pageX - grip.current.x) / perUnit)
      }
    >
      <Knob />
    </Grip>
  );
}

const Labels = styled.View`
  flex-direction: row;
  justify-content: space-between;
`;

const Slider = styled.View`
  justify-content: center;
  height: ${TOUCH_SIZE}px;
`;

const Track = styled.View`
  height: 8px;
  border-radius: 4px;
  background-color: ${({ theme }) => theme.colors.Elements.ToastSnackbars};
`;

const Span = styled.View`
  position: absolute;
  height: 8px;
  background-color: ${({ theme }) => theme.colors.CTAs.CTAFilled};
`;

/**
 * The touch area, larger than the knob it centres; its left offset takes off half the difference
 * so that the knob lands on its place.
 */
const Grip = styled.View`
  position: absolute;
  align-items: center;
  justify-content: center;
  width: ${TOUCH_SIZE}px;
  height: ${TOUCH_SIZE}px;
`;

const Knob = styled.View`
  width: ${KNOB}px;
  height: ${KNOB}px;
  border-radius: ${KNOB / 2}px;
  background-color: ${({ theme }) => theme.colors.CTAs.CTAFilled};
`;
