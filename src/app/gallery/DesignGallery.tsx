/*
 * Draws a row of switch buttons and below it each entry of sections under its own heading. The
 * theme and language buttons dispatch to the store around the page, so they act on more than the
 * gallery, while the text size buttons call setTextSize directly. The spanishSamples module is
 * imported only for its side effects.
 */
import { Suspense } from 'react';
import { ScrollView } from 'react-native';
import styled from 'styled-components/native';
import { setLanguageCode } from '@/core/copy/languageSlice';
import { LANGUAGE_CODES, LANGUAGES } from '@/core/copy/languages';
import { asIs } from '@/core/copy/translate';
import { useAppDispatch } from '@/core/store/hooks';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Screen } from '@/design-system/components/containers/Screen';
import { GAP_SIZE, HORIZONTAL_PADDING, VERTICAL_PADDING } from '@/design-system/components/layout/grid';
import { LayoutRowContainer } from '@/design-system/components/layout/LayoutRowContainer';
import { TextBase } from '@/design-system/components/text/TextBase';
import { setDisplaySettingsIndex } from '@/member/store/profileSlice';
import { sections } from './sections';
import './spanishSamples';
import { setTextSize } from './textSize';

/** Every component of the design system in all its states, for test builds: one look shows what does not belong. */
export function DesignGallery() {
  const dispatch = useAppDispatch();
  // The names double as React keys and must differ from each other. Where setTextSize is not
  // defined, the two text buttons are left out.
  const switches = [
    { name: 'Dark', turn: () => dispatch(setDisplaySettingsIndex(2)) },
    { name: 'Light', turn: () => dispatch(setDisplaySettingsIndex(3)) },
    ...LANGUAGE_CODES.map((code) => ({
      name: LANGUAGES[code].name,
      // There is one button for each entry of LANGUAGE_CODES, so a new language turns up here by
      // itself.
      turn: () => dispatch(setLanguageCode(code)),
    })),
    ...(setTextSize
      ? [
          { name: 'Text 100 %', turn: () => setTextSize?.(1) },
          { name: 'Text 160 %', turn: () => setTextSize?.(1.6) },
        ]
      : []),
  ];

  // Each section has a Suspense of its own, so one that is still loading leaves the others on
  // screen. With no fallback, its heading stands alone until then.
  return (
    <Screen>
      <ScrollView>
        <Content>
          <TextBase copyID={asIs('Design system')} textType="largeTitle3" role="heading" />
          <LayoutRowContainer gap={1} hasFlexWrap>
            {switches.map(({ name, turn }) => (
              <AppButton
                key={name}
                copyID={asIs(name)}
                appearance="outline"
                isSmall
                autoWidth
                onPress={turn}
              />
            ))}
          </LayoutRowContainer>
          {sections.map(({ name, Content: Section }) => (
            <Part key={name} testID={`gallery_${name}`}>
              <TextBase copyID={asIs(name)} textType="title4" role="heading" />
              <Suspense>
                <Section />
              </Suspense>
            </Part>
          ))}
        </Content>
      </ScrollView>
    </Screen>
  );
}

const Content = styled.View`
  padding: ${VERTICAL_PADDING}px ${HORIZONTAL_PADDING}px;
  gap: ${VERTICAL_PADDING}px;
`;

/**
 * Twice the grid gap, between a heading and its section.
 */
const Part = styled.View`
  gap: ${2 * GAP_SIZE}px;
`;
