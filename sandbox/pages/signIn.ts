import { html } from 'hono/html';

import type { Language } from '../language.ts';
import { members } from '../members/index.ts';
import type { SandboxMember } from '../members/types.ts';
import { initialPassword } from '../settings/passwords.ts';

import { page } from './page.ts';

const texts = {
  en: {
    title: 'Sign in',
    hint: `This is the sandbox: choose the member to sign in as. When account settings ask for a password, it is ${initialPassword} until you change it.`,
    cancel: 'Cancel and go back',
  },
  es: {
    title: 'Iniciar sesión',
    hint: `Este es el entorno de pruebas: elija con qué miembro iniciar sesión. Si la configuración de la cuenta pide una contraseña, es ${initialPassword} hasta que la cambie.`,
    cancel: 'Cancelar y volver',
  },
};

const properName = (name: string) => name.charAt(0) + name.slice(1).toLowerCase();

const choice = ({ id, firstName, lastName, description }: SandboxMember, language: Language) =>
  html`<button class="choice" name="member" value="${id}">
    <span class="initials" aria-hidden="true">${firstName.charAt(0)}${lastName.charAt(0)}</span>
    <span>
      <strong>${properName(firstName)} ${properName(lastName)}</strong>
      <small>${description[language]}</small>
    </span>
  </button>`;

export const signInPage = (requestId: string, language: Language) => {
  const { title, hint, cancel } = texts[language];
  return page({
    title,
    language,
    content: html`<h1>${title}</h1>
      <p>${hint}</p>
      <form method="post" action="/oauth/authorize">
        <input type="hidden" name="request" value="${requestId}" />
        ${members.map((member) => choice(member, language))}
        <button class="plain" name="cancel" value="yes">${cancel}</button>
      </form>`,
  });
};
