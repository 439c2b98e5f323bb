/*
 * Plays two key systems: the registration of a device for mobile keys, and a cloud of smart locks.
 * Registration is a sequence: a device token is added when the right code arrives, and from then
 * on isvalid and the invitation route accept it. Both parts keep what they learn in the session,
 * as a set of device tokens and a set of lock ids.
 */
import { createHash } from 'node:crypto';
import type { Context } from 'hono';
import type { DeviceReply } from '../../src/app/pages/keys/keys/a-abloy.service.ts';
import type { Coupon } from '../../src/app/pages/keys/sclak-keys/sclak-cloud.service.ts';
import type { Demo } from '../session.ts';
import { type Area, GUEST, SECOND } from './area.ts';

/** The code of every e-mail that this back end pretends to send. */
const EMAILED_CODE = '04821';
const CLOUD = '/backend/outside/smart-locks';

/** The smart locks by code: two of Ada's, and one of Theo's that is activated on first use. */
const LOCKS = new Map([
  ['214000000001', { id: 1, name: 'Room 214', user_id: 5014, user_email: 'ada@marlow.example', user_phone_number: '' }],
  ['214000000002', { id: 2, name: 'Garden gate', user_id: 5014, user_email: 'ada@marlow.example', user_phone_number: '' }],
  ['305000000003', { id: 3, name: 'Room 305', user_id: 0, user_email: '', user_phone_number: '+46701740605' }],
]);

const OK: DeviceReply = { error: '0' };
const NOT_REGISTERED: DeviceReply = { error: '1', msg: 'This device is not registered.' };

/**
 * The set is made on first use and then changed in place, so a later call in the session has to
 * get the same set back.
 */
const devicesOf = (c: Context<Demo>) => c.get('session').of('devices', () => new Set<string>());
const activatedOf = (c: Context<Demo>) => c.get('session').of('activated locks', () => new Set<number>());

const mobileKeys: Area = (server) => {
  server.post(`${GUEST}/device/isvalid`, async (c) =>
    c.json(devicesOf(c).has((await c.req.json<{ token: string }>()).token) ? OK : NOT_REGISTERED),
  );

  // Accepts without adding the token; the post route below does that once the code is right.
  server.get(`${GUEST}/device/validate/:hotel/:token/:email?`, (c) => c.json(OK));

  server.post(`${GUEST}/device/validate`, async (c) => {
    const { token, validationCode } = await c.req.json<{ token: string; validationCode: string }>();
    // The request carries the SHA-1 of the code in lower-case hex, not the code itself.
    const isRight = validationCode === createHash('sha1').update(EMAILED_CODE).digest('hex');
    if (isRight) devicesOf(c).add(token);
    return c.json(isRight ? OK : ({ error: '4', msg: 'This is not the code that we sent you.' } satisfies DeviceReply));
  });

  server.get(`${SECOND}/aalocks/register/:customer/:hotel/:token/:device`, (c) => {
    const { customer, token } = c.req.param();
    return c.json(
      devicesOf(c).has(token) ? ({ status: 'OK', invitationCode: `INVITE-${customer}` } satisfies DeviceReply) : NOT_REGISTERED,
    );
  });
};

const smartLocks: Area = (server) => {
  server.post(`${CLOUD}/auth_tokens`, async (c) => c.json({ token: `token-of-${(await c.req.json<{ username: string }>()).username}` }));

  server.get(`${CLOUD}/coupons/:code`, (c) => {
    const code = c.req.param('code');
    const lock = LOCKS.get(code);
    if (!lock) return c.json({ error_code: 29 } satisfies Coupon);
    const { id, name, ...user } = lock;
    // The later spread wins: once lock 3 is activated, its user_id of 0 becomes 5077. Until then
    // the spread of false adds nothing.
    const privilege = { ...user, ...(activatedOf(c).has(id) && { user_id: 5077 }), coupon: { code } };
    return c.json({ error_code: 0, privilege_id: id, privilege, peripheral: { name } } satisfies Coupon);
  });

  server.put(`${CLOUD}/privileges/:id/activate`, (c) => {
    // The id in the path is text, and the set is asked with the numeric ids of LOCKS; without
    // Number the lock would never count as activated.
    activatedOf(c).add(Number(c.req.param('id')));
    return c.json({ error_code: 0 });
  });
};

/** The registration for mobile keys, and the smart-lock vendor's cloud. */
export const keys: Area = (server) => {
  mobileKeys(server);
  smartLocks(server);
};
