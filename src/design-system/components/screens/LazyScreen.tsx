import type { ComponentType, ReactElement } from 'react';
import { useEffect, useState } from 'react';
import { ActivityIndicator } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import styled, { useTheme } from 'styled-components/native';
import { fetchFlowTexts } from '@/core/copy/followLanguage';
import { waitsForTexts } from '@/core/copy/speaksAtStart';
import { useTranslate } from '@/core/copy/translate';
import type { LoadComponent } from '@/core/navigation/registry';
import { News } from '@/design-system/components/alerts/News';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { FailsAlone } from '@/design-system/components/errors/boundaries';
import { HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';
import { noteArrival } from '@/platform/arrival';
import { takeNewRelease } from '@/platform/codeAhead';
import { atNextChance } from '@/platform/nextChance';
import { WayBack } from './WayBack';

type AnyProps = Record<string, unknown>;

/** Most screens are there sooner, and a loader would only flicker. */
const LOADER_AFTER_MS = 400;

const loaded = new Map<LoadComponent, ComponentType<AnyProps>>();

export async function fetchComponent(load: LoadComponent): Promise<ComponentType<AnyProps>> {
  // A part of Home may wait for the first screen, whose time the texts would take.
  const module = await load();
  if (waitsForTexts(load)) await fetchFlowTexts();
  const component = module.default as unknown as ComponentType<AnyProps>;
  loaded.set(load, component);
  return component;
}

interface LazyProps {
  load: LoadComponent;
  props?: object;
}

/**
 * Draws a component that is loaded on first use. In the browser that is a download, which can fail: then it says so
 * and is asked again, by the traveller or when the connection is back, which `React.lazy` cannot be.
 */
export function LazyScreen({ fallback, load, props }: LazyProps & { fallback?: ReactElement }) {
  const { Component, hasFailed, retry } = useLoaded(load);
  useEffect(() => {
    if (Component) noteArrival();
  }, [Component]);
  if (Component) return <Component {...props} />;
  if (!hasFailed) return fallback ?? <Waiting />;
  return (
    <Ground>
      <News role="alert">
        <TextBase copyID="GLOBAL_SCREEN_NOT_LOADED" textType="body1" align="center" />
      </News>
      <Buttons>
        <AppButton copyID="TH_ERROR_REFRESH" onPress={retry} />
        <WayBack />
      </Buttons>
    </Ground>
  );
}

/** Loads a part that a screen can do without: until it is there, and if it never comes, the fallback stands in. */
export function LazyPart({
  fallback,
  load,
  name,
  props,
}: LazyProps & { fallback?: ReactElement; name: string }) {
  const { Component } = useLoaded(load);
  return <FailsAlone name={name}>{Component ? <Component {...props} /> : fallback}</FailsAlone>;
}

/** A part that draws nothing of its own. */
export const LazyService = ({ load }: LazyProps) => <LazyPart name="Service" load={load} />;

/** Fetches a screen before anybody opens it: by then the connection may be gone. */
export function FetchAhead({ load }: LazyProps) {
  useLoaded(load);
  return null;
}

function useLoaded(load: LoadComponent) {
  const [Component, setComponent] = useState(() => loaded.get(load));
  const [hasFailed, setHasFailed] = useState(false);

  useEffect(() => {
    if (Component) return;
    if (hasFailed) return atNextChance(() => setHasFailed(false));
    let isMounted = true;
    fetchComponent(load).then(
      (component) => isMounted && setComponent(() => component),
      (error) => {
        console.warn('A part of the app was not loaded', error);
        if (isMounted) setHasFailed(true);
      },
    );
    return () => {
      isMounted = false;
    };
  }, [Component, hasFailed, load]);

  const retry = (): void => {
    setHasFailed(false);
    takeNewRelease();
  };
  return { Component, hasFailed, retry };
}

/** The plain indicator: the app's own loader needs a download itself. */
function Waiting() {
  const { colors } = useTheme();
  const translateNow = useTranslate();
  const [isSlow, setIsSlow] = useState(false);
  useEffect(() => {
    // Beside the code: whoever waits here opens a flow.
    fetchFlowTexts().catch(() => undefined);
    const timer = setTimeout(() => setIsSlow(true), LOADER_AFTER_MS);
    return () => clearTimeout(timer);
  }, []);
  return (
    <Ground>
      {isSlow && (
        <ActivityIndicator
          size="large"
          color={colors.Text.TextSeconday}
          aria-label={translateNow('GENERAL_LOADER_LOADING')}
        />
      )}
    </Ground>
  );
}

const Ground = styled(SafeAreaView)`
  flex: 1;
  gap: 24px;
  justify-content: center;
  padding: ${HORIZONTAL_PADDING}px;
  background-color: ${({ theme }) => theme.colors.Background.Background0};
`;

const Buttons = styled.View`
  gap: 16px;
`;
