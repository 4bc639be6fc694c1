import { requirementsOf } from '../../src/resources/translations/contents.ts';

import type { Module } from './modules.ts';

const groupOf = (key: string) => key.split('.').slice(0, 2).join('.');

/**
 * Finds translations that would render as raw keys because the area that uses them doesn't register them. An
 * area is a unit of loading: the app's entry point or a lazily imported file, with its static imports.
 */
export function unregisteredTexts(entry: string, read: (path: string) => Module): readonly string[] {
  const modules = new Map<string, Module>();
  const load = (path: string): Module => {
    const module = modules.get(path) ?? read(path);
    modules.set(path, module);
    return module;
  };
  const loadedWith = (path: string, loaded = new Set<string>()): ReadonlySet<string> => {
    if (loaded.has(path)) return loaded;
    loaded.add(path);
    load(path).imports.forEach((imported) => loadedWith(imported, loaded));
    return loaded;
  };

  const start = loadedWith(entry);
  const problems = new Set<string>();
  const areas = new Set([entry]);
  // The set grows during iteration: an area may lazily import others.
  for (const area of areas) {
    const files = [...loadedWith(area)];
    const registered = new Set([...start, ...files].flatMap((path) => load(path).registers));
    const isRegistered = (key: string) => registered.has(groupOf(key));
    for (const path of files) {
      load(path).lazyImports.forEach((lazy) => areas.add(lazy));
      for (const keys of load(path).reads) {
        const shown = keys.filter(isRegistered);
        const nested = shown.flatMap((key) => requirementsOf(key, 'unknown').nested);
        const missing = [
          ...(shown.length > 0 ? [] : keys.slice(0, 1)),
          ...nested.filter((key) => !isRegistered(key)),
        ];
        missing.forEach((key) =>
          problems.add(`${path} shows ${key}, but ${area} doesn't register ${groupOf(key)}`),
        );
      }
    }
  }
  return [...problems];
}
