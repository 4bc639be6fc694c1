import { exportJWK, generateKeyPair, SignJWT } from 'jose';

import type { SignIn } from './signIns.ts';

const algorithm = 'ES256';
let keys: ReturnType<typeof makeKeys> | undefined;

const makeKeys = async () => {
  const { privateKey, publicKey } = await generateKeyPair(algorithm);
  const jwk = { ...(await exportJWK(publicKey)), kid: 'sandbox', alg: algorithm, use: 'sig' };
  return { privateKey, jwk };
};

/** One key pair for the lifetime of the process. */
const signingKeys = () => (keys ??= makeKeys());

export const publishedKeys = async () => ({ keys: [(await signingKeys()).jwk] });

export const signIdToken = async (signIn: SignIn, issuer: string, now: number) => {
  const { member, clientId, nonce, ssoToken } = signIn;
  const { privateKey } = await signingKeys();
  const claims = {
    userName: member.id,
    quillonMID: member.mid,
    quillonSsoTokenClaim: ssoToken,
    ...(nonce !== undefined && { nonce }),
  };
  const idToken = await new SignJWT(claims)
    .setProtectedHeader({ alg: algorithm, kid: 'sandbox', typ: 'JWT' })
    .setJti(crypto.randomUUID())
    .setIssuer(issuer)
    .setAudience(clientId)
    .setSubject(member.mid)
    .setIssuedAt(Math.floor(now / 1000))
    .setExpirationTime(Math.floor(now / 1000) + 3600)
    .sign(privateKey);
  signIn.idTokens.add(idToken);
  return idToken;
};
