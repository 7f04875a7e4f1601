import { useEffect, useState } from 'react';

/** Long enough for the modal to start sliding in before its content is worked out. */
const HEAD_START = 50;

export function useFlightDetailModalController(): { showDetails: boolean } {
  const [showDetails, setShowDetails] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setShowDetails(true), HEAD_START);
    return () => clearTimeout(timer);
  }, []);
  return { showDetails };
}
