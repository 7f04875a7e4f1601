/*
 * Draws one entry of `tripSamples`, chosen by the route's `name`. `SampleWorld` gets the entry's
 * `prepare`, and the content stands inside it, within a host for its sheets. The `Suspense` is
 * innermost, so while the content loads, the notice and the host stay in place.
 */
import { Suspense } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';
import styled from 'styled-components/native';
import { asIs } from '@/core/copy/translate';
import { useRoute } from '@/core/navigation/navigation';
import type { RootParams } from '@/core/navigation/params';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { SheetModalHost } from '@/design-system/components/sheets/SheetModalHost';
import { TextBase } from '@/design-system/components/text/TextBase';
import { SampleWorld } from '../SampleWorld';
import { tripSamples } from './samples';

/** One screen of another flow, under a line that says that it is a sample. */
export function TripSampleScreen() {
  // `?? {}` covers a route opened without params, and the default covers params without a name.
  // Both end at the same sample.
  const { name = 'Fares of a changed flight' } = useRoute<RootParams, 'TripSample'>().params ?? {};
  // `name` must be a key of `tripSamples`: taking an unknown one apart would throw.
  const { Content, prepare } = tripSamples[name];
  return (
    <Screen edges={['top']}>
      <Notice copyID={asIs(`Sample: ${name}`)} textType="caption2" align="center" />
      <SampleWorld prepare={prepare}>
        <SheetModalHost>
          <Suspense>
            <Content />
          </Suspense>
        </SheetModalHost>
      </SampleWorld>
    </Screen>
  );
}

const Screen = styled(SafeAreaView)`
  flex: 1;
  background-color: ${({ theme }) => theme.colors.Background.Background0};
`;

const Notice = styled(TextBase)`
  padding: ${GAP_SIZE}px;
  background-color: ${({ theme }) => theme.colors.Background.Background1};
`;
