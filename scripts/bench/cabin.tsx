import { QueryClientProvider } from '@tanstack/react-query';
import { registerRootComponent } from 'expo';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { Provider } from 'react-redux';
import { store } from '@/app/store/store';
import { queryClient } from '@/core/cache/queryClient';
import { useAircraftTypes } from '@/core/cms/aircraft/useAircraftTypes';
import { fetchFlowTexts } from '@/core/copy/followLanguage';
import { TextBase } from '@/design-system/components/text/TextBase';
import { ThemeScope } from '@/design-system/theme/ThemeScope';
import { DarkTheme } from '@/design-system/theme/themes';
import { Cabin } from '@/seatmap/cabin/Cabin';
import { lookOf, paintsOf, seatShapes } from '@/seatmap/cabin/paints';
import { planCabin } from '@/seatmap/cabin/planCabin';
import { HALF_WINDOW, UNIT } from '@/seatmap/cabin/shapes';
import { cartSeatEntry } from '@/seatmap/model/party';
import { seatMapStates } from '@/seatmap/model/seatStates';
import { mapOf, questionOf, SEGMENT } from '@/seatmap/model/testing';

const answer = mapOf('789', { isTaken: ({ column, row }) => (row + column.charCodeAt(0)) % 3 === 0 });

/** The shapes of each seat, worked out ahead; no fuselage, no text, nothing to press. */
function plainShapes() {
  const states = seatMapStates(questionOf(answer));
  const paints = paintsOf(DarkTheme);
  return (planCabin(answer)?.blocks ?? []).flatMap((block) =>
    (block.kind === 'row' ? block.seats : []).flatMap(({ centre: [x, y], code, glyph }) => {
      const state = states.get(code);
      const look = state ? lookOf(state) : 'taken';
      return seatShapes([{ centre: [x, block.y + y], glyph, look, color: '#4F8DFD' }], paints);
    }),
  );
}

/** Made with the app's SVG library and nothing of the cabin's own, so that no change to the cabin moves it. */
function PlainSvg({ shapes }: { shapes: ReturnType<typeof plainShapes> }) {
  return (
    <ScrollView contentContainerStyle={{ height: 4000 }}>
      <Svg
        width={window.innerWidth}
        height={3800 * window.innerWidth * UNIT}
        viewBox={`${-HALF_WINDOW} 0 ${2 * HALF_WINDOW} 3800`}
      >
        {shapes.map(({ fill = 'none', path, ...paint }, index) => (
          <Path key={index} d={path} fill={fill} {...paint} />
        ))}
      </Svg>
    </ScrollView>
  );
}

function WholeCabin() {
  const [chosen, setChosen] = useState('');
  const seats = seatMapStates(
    questionOf(answer, { allSeatsInCart: [cartSeatEntry('01.01', SEGMENT, chosen)] }),
  );
  return <Cabin answer={answer} seats={seats} onSeatPress={({ code }) => setChosen(code)} />;
}

const afterPaint = (): Promise<void> =>
  new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve)));

/** React notes on each element the properties that it was last drawn with. */
const drawnWith = (element: Element): unknown =>
  Object.entries(element).find(([key]) => key.startsWith('__reactProps'))?.[1];

/** How many rows are drawn again when a passenger who has a seat takes one in another row. */
async function rowsOfTap(): Promise<number> {
  const before = new Map([...document.querySelectorAll('button')].map((seat) => [seat, drawnWith(seat)]));
  if (before.size !== 302) throw new Error(`The cabin has ${before.size} seats.`);
  const seat = document.querySelector<HTMLElement>('[data-testid=seat_30A]');
  seat?.click();
  await afterPaint();
  if (!seat?.ariaLabel?.includes('Chosen')) throw new Error('The tap chose nothing.');
  const redrawn = [...before].filter(([each, props]) => !each.isConnected || drawnWith(each) !== props);
  return new Set(redrawn.map(([each]) => each.parentElement)).size;
}

function Stage() {
  const [content, setContent] = useState<React.ReactNode>();
  const { isLoading } = useAircraftTypes();
  /** Milliseconds until the seats are painted. */
  const open = (name: 'cabin' | 'plain'): Promise<number> =>
    new Promise((resolve) => {
      const next = name === 'cabin' ? <WholeCabin /> : <PlainSvg shapes={plainShapes()} />;
      const startedAt = performance.now();
      const observer = new MutationObserver(() => {
        if (!document.querySelector('path')) return;
        observer.disconnect();
        afterPaint().then(() => resolve(performance.now() - startedAt));
      });
      observer.observe(document.body, { childList: true, subtree: true });
      setContent(next);
    });
  if (!isLoading) Object.assign(window, { bench: { open, rowsOfTap } });
  // As in the app, a text stands on the screen before the seats come.
  return (
    <>
      <TextBase copyID="TH_SEATMAP_INFO_TITLE" />
      {content}
    </>
  );
}

// As in the app, a screen of a flow has its texts.
fetchFlowTexts().then(() =>
  registerRootComponent(() => (
    <Provider store={store}>
      <QueryClientProvider client={queryClient}>
        <ThemeScope name="dark">
          <Stage />
        </ThemeScope>
      </QueryClientProvider>
    </Provider>
  )),
);
