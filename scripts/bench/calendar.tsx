import { registerRootComponent } from 'expo';
import { useState } from 'react';
import { Pressable, Text, View } from 'react-native';
import { Provider } from 'react-redux';
import { store } from '@/app/store/store';
import { Calendar } from '@/booking/search/calendar/Calendar';
import { bookableFrom, NO_DATES } from '@/booking/search/calendar/days';
import { fetchFlowTexts } from '@/core/copy/followLanguage';
import { TextBase } from '@/design-system/components/text/TextBase';
import { ThemeScope } from '@/design-system/theme/ThemeScope';

const nothing = (): void => undefined;

const ElevenMonths = () => (
  <Calendar
    {...bookableFrom('2027-01-01')}
    initialDate=""
    selectedDates={NO_DATES}
    onDateSelected={nothing}
  />
);

/** Five weeks of numbers that can be pressed; no dates, no theme, no list. */
const PlainMonth = () => (
  <View style={{ flexDirection: 'row', flexWrap: 'wrap' }}>
    {Array.from({ length: 35 }, (_none, index) => index + 1).map((day) => (
      <Pressable key={day} role="option" onPress={nothing} style={{ width: '14%', height: 44 }}>
        <Text>{day}</Text>
      </Pressable>
    ))}
  </View>
);

function Stage() {
  const [content, setContent] = useState<React.ReactNode>();
  /** Milliseconds until the days are painted. */
  const open = (name: 'calendar' | 'plain'): Promise<number> =>
    new Promise((resolve) => {
      const startedAt = performance.now();
      const observer = new MutationObserver(() => {
        if (!document.querySelector('[role=option]')) return;
        observer.disconnect();
        requestAnimationFrame(() => setTimeout(() => resolve(performance.now() - startedAt)));
      });
      observer.observe(document.body, { childList: true, subtree: true });
      setContent(name === 'calendar' ? <ElevenMonths /> : <PlainMonth />);
    });
  Object.assign(window, { bench: { open } });
  // Both open from a screen that has shown a text and a button already.
  return (
    content ?? (
      <Pressable onPress={nothing}>
        <TextBase copyID="BKN_SEARCHFLIGHTS_DATES_DATES" />
      </Pressable>
    )
  );
}

// As in the app, a screen of a flow has its texts.
fetchFlowTexts().then(() =>
  registerRootComponent(() => (
    <Provider store={store}>
      <ThemeScope name="dark">
        <Stage />
      </ThemeScope>
    </Provider>
  )),
);
