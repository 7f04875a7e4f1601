import { getIcon } from '@/loyalty/redeem/vocabulary';
import type { CobrandCardId } from '@/member/card/cobrands';
import { getCobrandCardImage } from '../pictures/cardPictures';
import type { CobrandCardPromo } from './fetchCobrandAcquisition';

/** What both kinds of promotion say, out of the record that was chosen. */
export abstract class Promotion {
  readonly isEmpty: boolean;
  readonly cobrandCard: CobrandCardId;
  readonly title: string;
  readonly description: string;
  readonly copyButton: string;
  readonly copyLabel: string;
  readonly nidTitle: string;
  readonly type: string;

  protected constructor(record?: CobrandCardPromo, content?: CobrandCardPromo['acquisition' | 'info']) {
    this.isEmpty = !content;
    this.cobrandCard = (content && record?.cobrand) || 'ZQXGLD';
    this.title = content?.title ?? '';
    this.description = content?.description ?? '';
    this.copyButton = content?.copyButton ?? '';
    this.copyLabel = content?.copyLabel ?? '';
    this.nidTitle = (content && record?.nidTitle) || '';
    this.type = (content && record?.type) || '';
  }

  /** Always the card's own face, whatever picture the editors chose. */
  get image() {
    return getCobrandCardImage(this.cobrandCard);
  }
}

/** The promotions of the member's hub; those marked `activePromo` are banners of Home. */
const ofTheHub = (records: readonly CobrandCardPromo[]) => records.filter(({ activePromo }) => !activePromo);

/** What a card gives to the member who has it. Only the first record counts. */
export class CobrandInfo extends Promotion {
  readonly benefits;

  constructor(records: readonly CobrandCardPromo[] = []) {
    const [record] = ofTheHub(records);
    super(record, record?.info);
    this.benefits = (record?.info?.benefits ?? []).flatMap(({ iconKey, ...benefit }) =>
      iconKey
        ? {
            ...benefit,
            benefitTtitle: benefit.benefitTtitle ?? '',
            benefitSubtitle: benefit.benefitSubtitle ?? '',
            iconKey: getIcon(iconKey, 24),
          }
        : [],
    );
  }
}

export type InfoBenefit = CobrandInfo['benefits'][number];

/** What a card would give to a member without one. The wallet has records of its own. */
export class CobrandAcquisition extends Promotion {
  readonly actionable: string;
  readonly secondaryActionable: string;
  readonly secondaryButton: string;
  readonly benefits;

  constructor(records: readonly CobrandCardPromo[] = [], isWallet = false) {
    const record = ofTheHub(records).find((promo) => (promo.isWallet ?? false) === isWallet);
    const content = record?.acquisition;
    super(record, content);
    this.actionable = content?.actionable ?? '';
    this.secondaryActionable = content?.secondaryActionable ?? '';
    this.secondaryButton = content?.secondaryButton ?? '';
    this.benefits = (content?.benefits ?? []).flatMap(({ benefitSubtitle = '', benefitTtitle }) =>
      benefitTtitle ? { benefitSubtitle, benefitTtitle } : [],
    );
  }
}
