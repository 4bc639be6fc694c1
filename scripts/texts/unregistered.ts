import { requirementsOf } from '../../src/resources/translations/contents.ts';

import type { Module } from './modules.ts';

const groupOf = (key: string) => key.split('.').slice(0, 2).join('.');

/**
 * Finds texts that would show as bare keys. Metro evaluates a module on first use (`inlineRequires`), so a file can
 * only count on the texts that it, or every chain of importers that leads to it, imports for their side effect.
 */
export function unregisteredTexts(entry: string, read: (path: string) => Module): readonly string[] {
  const modules = new Map<string, Module>();
  const load = (path: string): Module => {
    const module = modules.get(path) ?? read(path);
    modules.set(path, module);
    return module;
  };
  const registeredBy = (path: string): readonly string[] => [
    ...load(path).registers,
    ...load(path).sideEffects.flatMap(registeredBy),
  ];
  const loadedWith = (path: string, loaded = new Set<string>()): ReadonlySet<string> => {
    if (loaded.has(path)) return loaded;
    loaded.add(path);
    load(path).imports.forEach((imported) => loadedWith(imported, loaded));
    return loaded;
  };

  /** For each file of an area, the groups that are certain to be registered when it runs. */
  const certainGroups = (area: string, atStart: readonly string[]) => {
    const certain = new Map<string, ReadonlySet<string>>();
    const visit = (path: string, inherited: ReadonlySet<string>) => {
      const before = certain.get(path);
      const groups = new Set(
        [...inherited, ...registeredBy(path)].filter((group) => before?.has(group) ?? true),
      );
      if (before?.size === groups.size) return;
      certain.set(path, groups);
      load(path).imports.forEach((imported) => visit(imported, groups));
    };
    visit(area, new Set(atStart));
    return certain;
  };

  const atStart = [...loadedWith(entry)].flatMap((path) => load(path).registers);
  const problems = new Set<string>();
  const areas = new Set([entry]);
  // Grows during iteration: an area may load others.
  for (const area of areas) {
    for (const [path, registered] of certainGroups(area, atStart)) {
      const isRegistered = (key: string) => registered.has(groupOf(key));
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
