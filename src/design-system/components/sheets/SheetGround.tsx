import type { Dispatch, PropsWithChildren, ReactNode, SetStateAction } from 'react';
import { createContext, useContext, useEffect, useId, useState } from 'react';
import type { Text } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { rootNavigation } from '@/core/navigation/rootNavigation';
import { noteArrival } from '@/platform/arrival';
import { Headings, lastPressed, OwnClose, readFrom } from '@/platform/reader';

/** The sheets that are open over a ground, the uppermost last. */
type Ids = readonly string[];

type Open = [Ids, Dispatch<SetStateAction<Ids>>];
const NONE: Open = [[], () => undefined];
const OpenSheets = createContext(NONE);

export const SheetsProvider = ({ children }: PropsWithChildren) => (
  <OpenSheets value={useState<Ids>([])}>{children}</OpenSheets>
);

/** What sheets cover: while one is open, screen readers don't find it. */
export function Covered({ children }: PropsWithChildren) {
  const [open] = useContext(OpenSheets);
  return (
    <View collapsable={false} style={styles.ground} aria-hidden={open.length > 0}>
      <OpenSheets value={NONE}>{children}</OpenSheets>
    </View>
  );
}

/** A view with the sheets that stand in it. */
export const SheetGround = ({ children, sheets }: PropsWithChildren<{ sheets: ReactNode }>) => (
  <SheetsProvider>
    <Covered>{children}</Covered>
    {sheets}
  </SheetsProvider>
);

/** Milliseconds until a sheet has come, and until what it covered is there again. */
const COMING = 600;
const LEAVING = 100;

const screenInFront = (): string | undefined => rootNavigation()?.currentScreen();

/** Around a sheet: a screen reader begins at its heading, and in the end goes back to what was pressed. */
export function SheetLayer({ children, isOpen }: PropsWithChildren<{ isOpen: boolean }>) {
  const id = useId();
  const [open, setOpen] = useContext(OpenSheets);
  const [headings] = useState(() => new Set<Text>());

  useEffect(() => {
    if (!isOpen) return;
    noteArrival();
    const openers = lastPressed();
    const screen = screenInFront();
    setOpen((others) => [...others, id]);
    const timer = setTimeout(() => readFrom([...headings]), COMING);
    return () => {
      clearTimeout(timer);
      setOpen((others) => others.filter((other) => other !== id));
      // Whoever left the screen with it has gone on.
      setTimeout(() => screenInFront() === screen && readFrom(openers), LEAVING);
    };
  }, [headings, id, isOpen, setOpen]);

  const noteHeading = (heading: Text | null) => {
    if (!heading) return;
    headings.add(heading);
    return () => void headings.delete(heading);
  };
  const isCovered = open.includes(id) && open.at(-1) !== id;
  return (
    <View
      collapsable={false}
      pointerEvents="box-none"
      style={StyleSheet.absoluteFill}
      aria-hidden={!isOpen || isCovered}
    >
      <OwnClose value={useState(false)}>
        <Headings value={noteHeading}>{children}</Headings>
      </OwnClose>
    </View>
  );
}

const styles = StyleSheet.create({ ground: { flex: 1 } });
