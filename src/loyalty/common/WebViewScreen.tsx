/*
 * Shows the page whose address and title come in the route's params, under a half-transparent
 * loader until a load ends. A failure swaps the page for a notice, and its retry mounts a new web
 * view, which loads the address afresh.
 */
import { useState } from 'react';
import styled from 'styled-components/native';
import { useRoute } from '@/core/navigation/navigation';
import { Screen } from '@/design-system/components/containers/Screen';
import { ScreenNotLoaded } from '@/design-system/components/errors/ScreenNotLoaded';
import { CustomHeader } from '@/design-system/components/header/CustomHeader';
import { HeaderTitle } from '@/design-system/components/header/HeaderTitle';
import { CenteredIndicator } from '@/design-system/components/loaders/CenteredIndicator';
import { WebPage } from '@/platform/webPage';
import type { SharedLoyaltyParams } from '../routes';

/** A web page within the app. */
export function WebViewScreen() {
  const { headerTitle, url } = useRoute<SharedLoyaltyParams, 'WebView'>().params;
  // A load end can follow an error, so 'failed' has to survive it; only the retry leads back to
  // 'loading'. Once 'shown', the loader does not return for pages that the member follows within
  // the view.
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');
  return (
    <Screen>
      <CustomHeader customHeaderTitle={{ component: <HeaderTitle title={headerTitle} /> }} />
      {state === 'failed' ? (
        <ScreenNotLoaded retry={() => setState('loading')} />
      ) : (
        <Screen>
          <WebPage
            url={url}
            onLoadEnd={() => setState((now) => (now === 'failed' ? now : 'shown'))}
            onError={() => setState('failed')}
          />
          {state === 'loading' && (
            <Overlay>
              <CenteredIndicator />
            </Overlay>
          )}
        </Screen>
      )}
    </Screen>
  );
}

const Overlay = styled.View`
  position: absolute;
  inset: 0;
  z-index: 1;
  justify-content: center;
  background-color: rgba(255, 255, 255, 0.5);
`;
