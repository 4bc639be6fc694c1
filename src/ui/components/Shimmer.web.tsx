import { type ShimmerProps, shimmerDuration } from './shimmerProps';

const css = `
.shimmer { position: absolute; inset: 0; animation: shimmer ${shimmerDuration}ms linear infinite; }
@keyframes shimmer { from { transform: translateX(-100%); } to { transform: translateX(100%); } }
@media (prefers-reduced-motion: reduce) { .shimmer { display: none; } }
`;

/** See Shimmer.tsx. */
export const Shimmer = ({ gradient }: ShimmerProps) => (
  <>
    <style href="shimmer" precedence="default">
      {css}
    </style>
    <div className="shimmer" style={{ backgroundImage: gradient }} />
  </>
);
