import { vendors } from '@/platform/vendors';

type Attributes = Record<string, string>;

/** True when written, false while push is off, else what went wrong. */
type Outcome = boolean | unknown;

/** What the marketing cloud knows this installation by; missing where it cannot tell. */
export async function readPushIdentity(): Promise<{ deviceId?: string; pushToken?: string }> {
  const { marketingCloud } = vendors;
  const asked = [marketingCloud.getDeviceId(), marketingCloud.getPushToken()];
  const [deviceId, pushToken] = await Promise.all(asked.map((answer) => answer.catch(() => undefined)));
  return { deviceId, pushToken };
}

export const readAttribute = async (name: string): Promise<string | undefined> =>
  (await vendors.marketingCloud.getAttributes().catch((): Attributes => ({})))[name];

/** All that the marketing cloud is told of a member, as it is once nobody is logged in. */
const NOBODY = {
  FirstName: '',
  FrequentFlayerNumber: '',
  LastName: '',
  Puntos: '',
  countrymobilephone: '',
  dateOfBirth: '',
  email: '',
  gender: '',
  mobilephone: '',
  tier: '',
};

export type MemberAttribute = keyof typeof NOBODY;

let lastWrite: Promise<Outcome> = Promise.resolve();

/** One after the other: a logout must have the last word over the login before it. */
function write(
  work: () => Promise<void>,
  isAllowed = () => vendors.marketingCloud.isPushEnabled(),
): Promise<Outcome> {
  lastWrite = lastWrite
    .then(async () => {
      if (!(await isAllowed())) return false;
      await work();
      return true;
    })
    .catch((error) => error);
  return lastWrite;
}

async function writeChanges(attributes: Attributes): Promise<void> {
  const { marketingCloud } = vendors;
  const stored = await marketingCloud.getAttributes();
  for (const [key, value] of Object.entries(attributes)) {
    if (!key || stored[key] === value) continue;
    await (stored[key] && value === ''
      ? marketingCloud.clearAttribute(key)
      : marketingCloud.setAttribute(key, value));
  }
}

/** Writes the attributes that differ from what is stored; an empty value clears one. Never rejects. */
export const setAttributes = (attributes: Attributes): Promise<Outcome> =>
  write(() => writeChanges(attributes));

/**
 * Blanks what the marketing cloud knows of the member, whose offers would go on coming to whoever holds the phone
 * next. It is done while push is off, too: the next one may switch it on.
 */
export const forgetMemberAttributes = (): Promise<Outcome> =>
  write(
    () => writeChanges({ ...NOBODY, LoginApp: 'False', logOut: 'True' }),
    async () => true,
  );

/** Writes attributes in one call, without a look at what is stored. */
const setMultipleAttributes = (attributes: Attributes): Promise<Outcome> =>
  write(() => vendors.marketingCloud.setMultipleAttributes(attributes));

/** Both ways to write attributes: only what differs, or all at once. */
// Kept, though nothing uses it yet.
export const MarketingCloudSetAttributes = () => ({ setAttributes, setMultipleAttributes });
