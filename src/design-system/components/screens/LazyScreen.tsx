import type { ComponentType } from 'react';
import { useEffect, useState } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';
import styled from 'styled-components/native';
import type { LoadComponent } from '@/core/navigation/registry';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';

type AnyProps = Record<string, unknown>;

const loaded = new Map<LoadComponent, ComponentType<AnyProps>>();

async function fetchComponent(load: LoadComponent): Promise<ComponentType<AnyProps>> {
  const component = (await load()).default as unknown as ComponentType<AnyProps>;
  loaded.set(load, component);
  return component;
}

interface LazyProps {
  load: LoadComponent;
  props?: object;
}

/**
 * Draws a component that is loaded on first use. In the browser that is a download, which can fail: then it says so
 * and can be asked again, which `React.lazy` cannot.
 */
export function LazyScreen({ load, props }: LazyProps) {
  const { Component, hasFailed, retry } = useLoaded(load);
  if (Component) return <Component {...props} />;
  if (!hasFailed) return <Ground />;
  return (
    <Ground>
      <TextBase copyID="GLOBAL_SCREEN_NOT_LOADED" textType="body1" align="center" />
      <AppButton appearance="outline" copyID="TH_ERROR_REFRESH" onPress={retry} />
    </Ground>
  );
}

/** The same for a component that draws nothing of its own: while it is missing, nothing is said. */
export function LazyService({ load }: LazyProps) {
  const { Component } = useLoaded(load);
  return Component ? <Component /> : null;
}

function useLoaded(load: LoadComponent) {
  const [Component, setComponent] = useState(() => loaded.get(load));
  const [hasFailed, setHasFailed] = useState(false);
  const isWanted = !Component && !hasFailed;

  useEffect(() => {
    if (!isWanted) return;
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
  }, [isWanted, load]);

  return { Component, hasFailed, retry: () => setHasFailed(false) };
}

const Ground = styled(SafeAreaView)`
  flex: 1;
  gap: 24px;
  justify-content: center;
  padding: ${HORIZONTAL_PADDING}px;
  background-color: ${({ theme }) => theme.colors.Background.Background0};
`;
