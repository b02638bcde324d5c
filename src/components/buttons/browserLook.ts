// What browsers need to be told once: phones see to it themselves.
export {};
