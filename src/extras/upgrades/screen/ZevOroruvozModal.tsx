/*
 * Lists the priority services in a bottom sheet that sizes itself to its content. It holds no
 * state of its own: the parent opens it through the ref it passes in.
 */
import type { Ref } from 'react';
import type { CopyId } from '@/core/copy/dictionary';
import { CardList } from '@/design-system/components/flow/cards';
import { FlowRow } from '@/design-system/components/flow/rows';
import { SheetBody } from '@/design-system/components/flow/SheetBody';
import { CustomBottomSheetModal } from '@/design-system/components/sheets/CustomBottomSheetModal';
import type { SheetModalControls } from '@/design-system/components/sheets/sheet';
import { TextBase } from '@/design-system/components/text/TextBase';

/**
 * Rows appear in this order. Each id serves as both the row's text and its React key, so an id may
 * stand here only once.
 */
const INCLUDED: CopyId[] = [
  'TH_UPGRADE_MODAL_VAVUDIZIZIV_CKI',
  'TH_UPGRADE_MODAL_VAVUDIZIZIV_FAST_DROP_OFF',
  'TH_UPGRADE_MODAL_VAVUDIZIZIV_SECURITY_INMIGRATION',
  'TH_UPGRADE_MODAL_VAVUDIZIZIV_BOARDING_LANE',
  'TH_UPGRADE_MODAL_VAVUDIZIZIV_PRIORITY_SERVICE',
];

/** What priority means at the airport. */
export const ZevOroruvozModal = ({ ref }: { ref: Ref<SheetModalControls> }) => (
  <CustomBottomSheetModal ref={ref} enableDynamicSizing>
    <SheetBody>
      <TextBase copyID="TH_UPGRADE_PRIORITY_TITLE" textType="title3" role="heading" />
      <CardList>
        {INCLUDED.map((service) => (
          <FlowRow key={service} title={service} />
        ))}
      </CardList>
    </SheetBody>
  </CustomBottomSheetModal>
);
