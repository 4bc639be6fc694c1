import { headersImportedByName } from './nativeImports';

it.each([
  ['#import "RCTBridge.h"', ['RCTBridge.h']],
  ['#import <React/RCTBridge.h>\n#include "React/RCTLog.h"', []],
  ['#if __has_include(<React/RCTLog.h>)\n#import <React/RCTLog.h>\n#else\n#import "RCTLog.h"\n#endif', []],
  ['#ifdef DEBUG\n# import "RCTLog.h"\n#endif', ['RCTLog.h']],
  [
    '#if __has_include("RCTLog.h")\n#ifdef DEBUG\n#endif\n#import "RCTLog.h"\n#endif\n#import "RCTView.h"',
    ['RCTView.h'],
  ],
])('finds the headers that a source needs by their bare name (%#)', (source, headers) => {
  expect(headersImportedByName(source)).toEqual(headers);
});
