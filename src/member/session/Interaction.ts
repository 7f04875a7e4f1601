import { recordCustomEvent } from '@/telemetry/monitoring';

interface Timing {
  startAPIInteraction: number;
  endAPIInteraction: number;
  serviceUrl: string;
}

interface Open extends Partial<Timing> {
  name: string;
  category: string;
  initialTimeRender: number;
}

/** Tells monitoring how long something took, and how much of that was a service's. */
export class Interaction {
  private static instance: Interaction | undefined;
  private readonly open = new Map<string, Open>();

  static getInstance(): Interaction {
    Interaction.instance ??= new Interaction();
    return Interaction.instance;
  }

  /** Starts the clock of a name. For one whose clock was never started, the other methods do nothing. */
  createInteraction(name: string, category: string): Open {
    const interaction = this.open.get(name) ?? { name, category, initialTimeRender: Date.now() };
    this.open.set(name, interaction);
    return interaction;
  }

  modifyAPIInteraction(name: string, timing: Timing): ReadonlyMap<string, Open> {
    const interaction = this.open.get(name);
    if (interaction) Object.assign(interaction, timing);
    return this.open;
  }

  /** Stops the clock without telling anybody. */
  drop(name: string): void {
    this.open.delete(name);
  }

  /** False when no interaction of that name is open. */
  end(name: string, category: string): boolean {
    const interaction = this.open.get(name);
    if (!interaction) return false;
    const { endAPIInteraction: end, initialTimeRender, serviceUrl, startAPIInteraction: start } = interaction;
    recordCustomEvent(name, category, {
      latency: (Date.now() - initialTimeRender) * 0.001,
      apiResponseTime: start && end ? (end - start) * 0.001 : undefined,
      endpointName: serviceUrl,
    });
    return this.open.delete(name);
  }
}
