import { useState } from 'react';
import styled from 'styled-components/native';
import type { CopyId } from '@/core/copy/dictionary';
import type { Copy, CopyOptions } from '@/core/copy/translate';
import { asIs } from '@/core/copy/translate';
import { GAP_SIZE, HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';
import { useFrame } from '@/platform/frame';
import { alertsOnShow, heightOfWords } from './Background';

export interface TextHeaderProps {
  header: Copy;
  copyIDOptions?: CopyOptions;
  /** The greeting, which the name is added to. */
  subheader: CopyId;
  name?: string;
  originDestination?: string;
}

/** On a narrower phone a title takes three lines. */
const NARROW = 360;

/** Height of the texts. Higher ones push down what follows, and that must stay there when alerts shorten them. */
const USUAL = 160;

/** Under alerts the texts stand so much nearer to what follows. */
const LOWER = 12;

/** Width of a long word, such as "Reembolsamos", in letters of the usual size; larger ones must not break it. */
const LONGEST_WORD = 210;

/** The one greeting that is news, "here without a connection": alerts must not take its room. */
const IS_NEWS: CopyId = 'TH_HOME_HERE_READY';

/**
 * What Home says first: a greeting, the news, and the route that they are about. Alerts take the room of the greeting, on
 * small phones and over large letters that of the route too.
 */
export function TextHeader({
  copyIDOptions,
  header,
  name,
  originDestination = '',
  subheader,
}: TextHeaderProps) {
  const { fontScale, width } = useFrame();
  const hasAlerts = alertsOnShow.useValue();
  const [room, setRoom] = useState(0);
  const isTight = hasAlerts && (fontScale > 1 || width < NARROW);
  const isGreeted = !hasAlerts || subheader === IS_NEWS;
  return (
    <Words
      style={hasAlerts && { minHeight: room }}
      onLayout={({ nativeEvent: { layout } }) => {
        heightOfWords.replace(layout.height);
        if (!hasAlerts && layout.height > USUAL) setRoom(layout.height + LOWER);
      }}
    >
      {isGreeted && (
        <TextBase
          copyID={subheader}
          copyIDOptions={{ name: name ? `, ${name}` : '' }}
          textType="callout1"
          // A long name, which comes late, must not push down what follows.
          {...(subheader !== IS_NEWS && { numberOfLines: 1, maxFontScaling: 1.5 })}
          isMasked={!!name}
        />
      )}
      <TextBase
        copyID={header}
        copyIDOptions={copyIDOptions}
        textType="largeTitle3"
        role="heading"
        maxFontScaling={isTight ? 1 : Math.max(1, (width - 2 * HORIZONTAL_PADDING) / LONGEST_WORD)}
      />
      {originDestination !== '' && !isTight && !(hasAlerts && isGreeted) && (
        <TextBase copyID={asIs(originDestination)} textType="callout1" />
      )}
    </Words>
  );
}

const Words = styled.View`
  justify-content: flex-end;
  gap: ${GAP_SIZE / 2}px;
`;
