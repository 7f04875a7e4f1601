/*
 * Shows one banner of each listed type, each in a labelled frame where it can be closed and
 * brought back.
 */
import type { ComponentProps } from 'react';
import { useState } from 'react';
import styled from 'styled-components/native';
import { Toaster } from '@/design-system/components/banners/Toaster';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { GapView } from '@/design-system/components/layout/GapView';
import { Sample } from '../Sample';

/**
 * The type serves as React key and as label too, so a type may stand here only once. Entries with
 * disableClose are the ones meant to be shown without a way to close them.
 */
const banners: ComponentProps<typeof Toaster>[] = [
  { type: 'warning', copyID: 'TH_ERROR_UNABLE_TO_LOAD_INFO' },
  { type: 'pull', copyID: 'GENERAL_UPDATE_APP_UPDATE', disableClose: true },
  { type: 'refresing', copyID: 'GENERAL_LOADER_LOADING', disableClose: true },
  { type: 'refresehed', copyID: 'GENERAL_DONE_ALERT', disableClose: true },
  { type: 'error', copyID: 'GENERAL_ERROR_GENERAL_MESSAGE' },
];

export function BannersSection() {
  return (
    <GapView verticalSpacing={2}>
      {banners.map((banner) => (
        <Sample key={banner.type} name={`${banner.type}`}>
          <Place>
            <Closable {...banner} />
          </Place>
        </Sample>
      ))}
    </GapView>
  );
}

/**
 * Pins the banner to the top and both sides of its frame.
 */
const IN_PLACE = { top: 0, left: 0, right: 0 };

/**
 * Each banner has its own copy of this state, so closing one leaves the others open.
 */
function Closable(banner: ComponentProps<typeof Toaster>) {
  const [isVisible, setIsVisible] = useState(true);
  if (!isVisible) return <AppButton copyID="TH_ERROR_REFRESH" isSmall onPress={() => setIsVisible(true)} />;
  // These props come after the spread, so they win over the same props in an entry of the list.
  return <Toaster {...banner} visible styleContainer={IN_PLACE} onClosePress={() => setIsVisible(false)} />;
}

/**
 * The minimum height keeps room for the banner, also while the small button stands in for it.
 */
const Place = styled.View`
  min-height: 96px;
`;
