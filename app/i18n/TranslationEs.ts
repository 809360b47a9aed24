/*
 * Supplies the Spanish wording of the app's interface as one nested object, with shared words near
 * the top and later groups mostly split by screen or feature. A text is found by its key path
 * below `translation`, such as `form.validations.string.email.short`, so renaming or moving a key
 * breaks lookups that use the old path. The strings follow i18next conventions: `{{name}}` marks a
 * value filled in at lookup, and a `_plural` key holds the plural form of its base key. Two texts
 * instead take `WebDashboard.host` through template literals, which run once as this module loads,
 * so a later change of host doesn't reach them.
 */
import { WebDashboard } from '#/core/WebDashboard';
import type { TranslationTable } from '#/i18n/TranslationTable';

export const translate: TranslationTable = {
  translation: {
    accessibility: {
      switch_camera: 'Cambiar de cámara',
      show_my_location: 'Mostrar mi ubicación',
      dialog: 'Cuadro de diálogo',
      loading: 'Cargando',
      refresh: 'Actualizar',
      more_options: 'Más opciones',
      select_country: 'Seleccionar país',
      row_actions: 'Acciones',
      bold: 'Negrita',
      italic: 'Cursiva',
      link: 'Enlace',
      task_list: 'Lista de tareas',
      headings: 'Títulos',
      heading: 'Título {{level}}',
      code: 'Código',
      underline: 'Subrayado',
      strike: 'Tachado',
      quote: 'Cita',
      ordered_list: 'Lista numerada',
      bullet_list: 'Lista con viñetas',
      indent: 'Aumentar sangría',
      outdent: 'Reducir sangría',
      redo: 'Rehacer',
      attach_media: 'Adjuntar fotos o videos',
      remove_attachment: 'Quitar el archivo adjunto',
      open_photo: 'Abrir la foto',
      play_video: 'Reproducir el video',
      add_reaction: 'Agregar una reacción',
      message_sending: 'Enviando',
      message_sent: 'Enviado',
      unread: '{{label}}, sin leer',
    },
    notification_channels: {
      leaveRequest: 'Solicitudes de licencia',
      shifts: 'Planificación',
      messages: 'Mensajería',
      timesheets: 'Hojas de horas',
      others: 'Otros',
    },
    access_roles: {
      owner: {
        name: 'Propietario',
        description: 'Acceso completo a todo el espacio de trabajo, su configuración y su personal.',
      },
      schedule_manager: {
        name: 'Gerente de horarios',
        description: 'Planifica y publica los turnos de los horarios que gestiona.',
      },
      payroll_admin: {
        name: 'Administrador de nóminas',
        description: 'Aprueba, edita y exporta las hojas de horas de todo el equipo.',
      },
      employee: {
        name: 'Empleado',
        description: 'Ve su horario, marca la entrada y la salida, y solicita licencias.',
      },
      contractor: {
        name: 'Contratista',
        description: 'Trabaja turnos sueltos y solo ve lo que le corresponde.',
      },
    },
    unfinished: 'Sin finalizar',
    home: 'Inicio',
    planning: 'Planificador',
    schedule: 'Horario',
    schedule_plural: 'Horarios',
    scheduleWithCount: '{{count}} horario',
    scheduleWithCount_plural: '{{count}} horarios',
    search: 'Buscar',
    language: 'Idioma',
    login: 'Iniciar sesión',
    signup: 'Regístrate gratis',
    logout: 'Cerrar sesión',
    get_started: 'Comenzar',
    next: 'Siguiente',
    english: 'Inglés',
    french: 'Francés',
    vietnamese: 'Vietnamita',
    spanish: 'Español',
    german: 'Alemán',
    agree: 'Aceptar',
    cancel: 'Cancelar',
    canceled: 'Cancelado',
    profile: 'Perfil',
    timeline: 'Cronología',
    edit: 'Editar',
    withdraw: 'Retirar',
    done: 'Listo',
    save: 'Guardar',
    discard: 'Descartar',
    unpaid_break: 'Descanso no remunerado',
    auto_deducted: 'Descuento automático',
    manually_added: 'Agregado manualmente',
    total: 'Total',
    confirm: 'Confirmar',
    confirmed: 'Confirmado',
    cannot_work: 'No puedo trabajar',
    assignee: 'Asignado a',
    due_date: 'Fecha límite',
    priority: 'Prioridad',
    new_task: 'Nueva tarea',
    name: 'Nombre',
    first_name: 'Nombre',
    last_name: 'Apellido',
    full_name: 'Nombre completo',
    description: 'Descripción',
    yesterday: 'Ayer',
    today: 'Hoy',
    today_short: 'Hoy',
    tomorrow: 'Mañana',
    next_week: 'Próxima semana',
    none: 'Ninguno',
    dark_mode: 'Modo oscuro',
    preference: 'Preferencia',
    preference_plural: 'Preferencias',
    notifications: 'Notificaciones',
    good_morning: 'Buenos días',
    good_afternoon: 'Buenas tardes',
    good_evening: 'Buenas noches',
    send: 'Enviar',
    something_went_wrong: '¡Algo salió mal! Inténtalo de nuevo más tarde.',
    network_error: '¡Algo salió mal! Revisa tu conexión a internet e inténtalo de nuevo',
    on: 'Activado',
    off: 'Desactivado',
    system: 'Sistema',
    back: 'Atrás',
    shift: 'Turno',
    shift_plural: 'Turnos',
    shiftWithCount: '{{count}} turno',
    shiftWithCount_plural: '{{count}} turnos',
    at: 'en',
    at_time: 'a las',
    from: 'Desde',
    to: 'Hasta',
    until: 'Hasta',
    duration: 'Duración',
    time_off: 'Licencia',
    start_time: 'Inicio',
    end_time: 'Fin',
    address: 'Dirección física',
    add_new: 'Agregar nuevo',
    employee: 'Empleado',
    employee_plural: 'Empleados',
    employeeWithCount: '{{count}} empleado',
    employeeWithCount_plural: '{{count}} empleados',
    weekly: 'Semanal',
    biweekly: 'Cada 2 semanas',
    monthly: 'Mensual',
    default: 'Predeterminado',
    member: 'Miembro',
    member_plural: 'Miembros',
    add: 'Agregar',
    add_more: 'Agregar más',
    approved: 'Aprobado',
    personWithCount: '{{count}} persona',
    personWithCount_plural: '{{count}} personas',
    approve: 'Aprobar',
    approve_outdated: '{{names}}: algo ha cambiado mientras tanto. Revísalo antes de aprobar',
    processed: 'Procesado',
    finished: 'Finalizado',
    finish: 'Finalizar',
    comment: 'Comentario',
    comment_plural: 'Comentarios',
    commentWithCount: '{{count}} comentario',
    commentWithCount_plural: '{{count}} comentarios',
    date: 'Fecha',
    date_plural: 'Fechas',
    note: 'Nota',
    note_plural: 'Notas',
    note_placeholder: '+ Agregar nota...',
    timesheet: 'Hoja de horas',
    timesheet_plural: 'Hojas de horas',
    delete: 'Eliminar',
    leaves: 'Licencias',
    leave_request: 'Solicitud de licencia',
    leave_request_plural: 'Solicitudes de licencia',
    starting: 'Por comenzar',
    starts: 'Comienza',
    ends: 'Termina',
    reason: 'Motivo',
    unpaid: 'No remunerado',
    paid: 'Remunerado',
    rejected: 'Rechazado',
    reject: 'Rechazar',
    round: 'Redondear',
    leave: 'Salir',
    submit: 'Enviar',
    resubmit: 'Reenviar',
    claim: 'Reclamar',
    channel: 'Canal',
    publish: 'Publicar',
    announcement: 'Anuncio',
    phone: 'Número de teléfono',
    email: 'Correo',
    position: 'Cargo',
    position_plural: 'Cargos',
    draft: 'Borrador',
    opening: 'Abierto',
    pending: 'Pendiente',
    awaiting_approval: 'Esperando aprobación',
    awaiting_to_confirm: 'Por confirmar',
    sent: 'Enviado',
    not_set: 'Sin definir',
    others: 'Otros',
    other: 'Otro',
    details: 'Detalles',
    apply: 'Aplicar',
    reset: 'Restablecer',
    clear: 'Borrar',
    repeat: 'Repetir',
    all: 'Todo',
    status: 'Estado',
    create: 'Crear',
    clockin: 'Marcar entrada',
    clockout: 'Marcar salida',
    start_break: 'Comenzar pausa',
    end_break: 'Finalizar pausa',
    today_shift: 'TURNO DE HOY',
    unscheduled_shift: 'TURNO SIN PROGRAMAR',
    unscheduled: 'Sin programar',
    filter: 'Filtrar',
    select: 'Seleccionar',
    created_at: 'Creado el',
    updated_at: 'Actualizado el',
    inbox: 'Mensajes',
    team_shifts: 'Turnos del equipo',
    my_shifts: 'Mis turnos',
    channel_purpose_na: 'Propósito del canal: N/D',
    join_now: 'Unirse ahora',
    invite: 'Invitar',
    photo: 'Foto',
    upload: 'Subir',
    term_description: 'Al continuar, aceptas ',
    our_terms_and_policies: 'nuestros términos y políticas',
    on_leave: 'De licencia',
    unavailable: 'No disponible',
    preferred_working_time: 'Preferido',
    all_day: 'Todo el día',
    on_shift: 'En turno',
    on_break: 'En descanso',
    scheduled: 'Programado',
    join_code: 'Código de unión',
    copy: 'Copiar',
    copied: 'Copiado',
    tap_to_copy: 'Toca para copiar',
    calendar: 'Calendario',
    message: 'Mensaje',
    awards: 'Insignias',
    disabled: 'Desactivado',
    skip: 'Omitir',
    menu: 'Menú',
    all_employees: 'Todos los empleados',
    open_shift_description:
      'Una vez publicados, cualquier miembro de tu equipo puede reclamar los turnos abiertos.',
    new_position_placeholder: 'Busca o agrega un cargo',
    all_schedules: 'Todos los horarios',
    all_positions: 'Todos los cargos',
    all_statuses: 'Todos los estados',
    oops: '¡Ups!',
    allow: 'Permitir',
    and: 'y',
    time: 'Hora',
    sample_data: 'Datos de muestra',
    manager: 'Gerente',
    accept: 'Aceptar',
    refused: 'Rechazado',
    select_all: 'Seleccionar todo',
    deselect_all: 'Deseleccionar todo',
    shift_offer: 'Oferta de turno',
    shift_swap: 'Oferta de intercambio de turno',
    no_data: 'Sin datos',
    maybe_later: 'Quizás más tarde',
    archive: 'Archivar',
    archived: 'Archivados',
    unarchive: 'Desarchivar',
    active: 'Activos',
    missing_info: 'Con datos incompletos',
    you: 'Tú',
    close: 'Cerrar',
    read_all: 'Leer todo',
    mark_all_as_read: 'Leer todo ({{count}})',
    late: 'Con retraso',
    absent: 'Ausente',
    feedback: 'Comentarios',
    thankyou: 'Gracias',
    open_settings: 'Abrir ajustes',
    refetch: 'Actualizar',
    attendance_tracking: 'Seguimiento de asistencia',
    warning: 'Advertencia',
    continue: 'Continuar',
    job_site: 'Sitio de trabajo',
    job_site_plural: 'Sitios de trabajo',
    reactions: 'Reacciones',
    seen_by: 'Visto por',
    logged_from: 'Origen',
    manually: 'Manualmente',
    web_version: 'Versión web',
    yes: 'Sí',
    no: 'No',
    session_expired: '¡La sesión ha expirado!',
    session_expired_message: 'Vuelve a iniciar sesión para continuar',
    got_it: 'Entendido',
    call_this_number: 'Llamar a este número',
    '24_hour_time': 'Formato de 24 horas',
    shift_countdown_timer: 'Cuenta regresiva del turno',
    open_in_maps: 'Abrir en Mapas',
    closer: 'Más cercano',
    earlier: 'Más temprano',
    later: 'Más tarde',
    shorter: 'Más corto',
    longer: 'Más largo',
    before: 'Antes',
    after: 'Después',
    no_changes: 'Sin cambios',
    retry: 'Reintentar',
    load_failed: 'No se pudo cargar.',
    load_more_failed: 'No se pudo cargar más.',
    load_failed_offline:
      'No se pueden cargar los datos. Comprueba que el wifi o los datos móviles estén activados e inténtalo de nuevo',
    load_failed_no_access: 'No tienes acceso a este elemento o ya fue eliminado',
    load_photo_failed: 'No se pudo cargar la foto.',
    not_supported: 'No compatible',
    keep_editing: 'Seguir editando',
    discard_input: 'Se perderá lo que has introducido.',
    google_calendar: 'Google Calendar',
    iphone_calendar: 'Calendario iPhone',
    open_url_failed: 'No se pudo abrir {{url}}',
    kiosk_pin_code: 'Código PIN del kiosco',
    invalid: 'No válido',
    public_holiday: 'Día festivo',
    closed_business: 'Negocio cerrado',
    suggested: 'Sugerido',
    message_removed: 'Este mensaje fue eliminado',
    contacts_not_invited: 'Sin invitar, porque el correo electrónico no es válido o está repetido: {{names}}',
    contacts: 'Contactos',
    no_contacts_found: 'No se encontraron contactos',
    birthday: 'Cumpleaños',
    confirmation: 'Confirmación',
    chats: 'Chats',
    message_board: 'Message board',
    message_board_plural: 'Message boards',
    acknowledged: 'Confirmado',
    undo: 'Deshacer',
    private: 'Privado',
    title: 'Título',
    subscriber: 'Suscriptor',
    subscriber_plural: 'Suscriptores',
    acknowledgement: 'Confirmación',
    acknowledgement_plural: 'Confirmaciones',
    see_more: 'Ver más',
    complete: 'Completar',
    completed: 'Completado',
    task_details: 'Detalles de la tarea',
    sub_tasks: 'Subtareas',
    step_indicator: 'Paso {{step}} de {{total}}',

    form: {
      date_time_field: {
        date_picker_title: 'O selecciona otra fecha',
      },
      schedule_select: {
        empty: {
          title: 'No hay horarios',
          body: 'No tienes ningún horario asignado. Contacta a tu gerente para obtener más información.',
        },
        of_employee: 'A continuación se muestran los horarios de {{employeeName}}',
      },
      group_select: {
        user_groups: 'Cargos del empleado',
        team_groups: 'Cargos del equipo',
        recommended_groups: 'Cargos recomendados',
        add_position: 'Agregar cargo',
      },
      job_site_select: {
        description:
          'Los sitios de trabajo son los lugares donde se trabaja. Son útiles cuando programas a empleados que se desplazan a distintos lugares para trabajar.',
      },
      select_field: {
        empty: 'Aún no hay elementos.',
      },
      recurrence_input: {
        not_repeat: 'No se repite',
        repeat_end_on: 'Fin de la repetición',
        end_on: 'Termina',
        not_end: 'No termina',
        after_number_occurences: 'Después de un número de repeticiones',
        on_date: 'En la fecha',
        on_a_date: 'En una fecha',
        same_day_each_month: 'El mismo día de cada mes',
        every_day: 'Cada día',
        every_week: 'Cada semana',
        every_2_weeks: 'Cada 2 semanas',
        every_month: 'Cada mes',
        every_year: 'Cada año',
        after_occurences: 'Después de {{count}} repetición',
        after_occurences_plural: 'Después de {{count}} repeticiones',
        every_days: 'Cada {{count}} días',
        every_weeks: 'Cada {{count}} semanas',
        every_months: 'Cada {{count}} meses',
        every_years: 'Cada {{count}} años',
        month_day: 'día {{day}}',
      },
      rich_text_input: {
        link_placeholder: 'Dirección web',
        insert_link: 'Insertar',
        not_read: 'No se pudo leer el texto. Inténtalo de nuevo.',
      },
      validations: {
        string: {
          nonEmpty: {
            short: 'Obligatorio',
            long: 'Por favor, completa el campo "{{fieldName}}"',
          },
          email: {
            short: 'No válido',
            long: 'Por favor, ingresa un {{fieldName}} válido',
          },
          phone: {
            short: 'No válido',
            long: 'Por favor, ingresa un número de teléfono válido',
          },
        },
        option: {
          nonNone: {
            short: 'Obligatorio',
            long: 'Por favor, selecciona una opción en "{{fieldName}}"',
          },
        },
        array: {
          nonEmpty: {
            short: 'Obligatorio',
            long: 'Por favor, selecciona al menos una opción en "{{fieldName}}"',
          },
        },
        int: {
          greater_than: {
            short: 'Debe ser mayor que {{number}}',
            long: 'El valor de "{{fieldName}}" debe ser mayor que {{number}}',
          },
          less_than: {
            short: 'Debe ser menor que {{number}}',
            long: 'El valor de "{{fieldName}}" debe ser menor que {{number}}',
          },
        },
      },
      employee_select: {
        of_schedule: 'A continuación se muestran los empleados del horario {{scheduleName}}',
      },
    },

    flash_message: {
      success: {
        description: {
          added: '{{model}} agregado exitosamente',
          created: '{{model}} creado exitosamente',
          saved: '{{model}} guardado exitosamente',
          updated: '{{model}} actualizado exitosamente',
          deleted: '{{model}} eliminado',
          approved: '{{model}} aprobado',
          approved_plural: '{{model}} aprobados',
          rejected: '{{model}} rechazado',
          unlocked: '{{model}} desbloqueado exitosamente',
          submitted: '{{model}} enviado exitosamente',
          claimed: '{{model}} reclamado exitosamente',
          withdrawn: '{{model}} retirado',
          canceled: '{{model}} cancelado',
          confirmed: '{{model}} confirmado',
          finished: '{{model}} finalizado',
          published: '{{model}} publicado exitosamente',
          published_plural: '{{model}} publicados exitosamente',
          copied: '{{model}} copiado exitosamente',
          copied_plural: '{{model}} copiados exitosamente',
          invited: 'Invitación enviada',
          archived: '{{model}} archivado exitosamente',
          unarchived: '{{model}} desarchivado exitosamente',
          exported: '{{model}} exportado exitosamente',
        },
        message: 'Éxito',
      },
      error: {
        description: {
          unauthorized: 'No tienes los permisos necesarios para realizar esta acción',
          invalid_code: 'Tu código no es válido',
          invalid_action: 'No se pudo realizar esta acción. Inténtalo de nuevo más tarde.',
          already_joined: 'Ya te has unido a este espacio de trabajo',
          record_not_found:
            'No tienes autorización para realizar acciones en este elemento o ya fue eliminado',
        },
        message: 'Error',
      },
    },

    datetime: {
      day: 'día',
      hour: 'hora',
      minute: 'minuto',
      second: 'segundo',
      day_unit: 'd',
      hour_unit: 'h',
      minute_unit: 'm',
      second_unit: 's',
      day_names: {
        short: {
          sun: 'D',
          mon: 'L',
          tue: 'Ma',
          wed: 'Mi',
          thu: 'J',
          fri: 'V',
          sat: 'S',
        },
        full: {
          sun: 'Domingo',
          mon: 'Lunes',
          tue: 'Martes',
          wed: 'Miércoles',
          thu: 'Jueves',
          fri: 'Viernes',
          sat: 'Sábado',
        },
      },
    },

    relative_time: {
      now: 'Ahora',
      sec_ago: 'Hace {{count}} segundo',
      sec_ago_plural: 'Hace {{count}} segundos',
      min_ago: 'Hace {{count}} minuto',
      min_ago_plural: 'Hace {{count}} minutos',
      hour_ago: 'Hace {{count}} hora',
      hour_ago_plural: 'Hace {{count}} horas',
      day_ago: 'Hace {{count}} día',
      day_ago_plural: 'Hace {{count}} días',
      month_ago: 'Hace {{count}} mes',
      month_ago_plural: 'Hace {{count}} meses',
      year_ago: 'Hace {{count}} año',
      year_ago_plural: 'Hace {{count}} años',
    },

    relative_distance: {
      meter: '{{count}}m',
      meter_plural: '{{count}}m',
      kilometer: '{{count}}km',
      kilometer_plural: '{{count}}km',
    },

    permission: {
      location_required: 'Acceso a la ubicación necesario',
      location_required_messgage:
        'Norvik necesita acceder a tu ubicación actual para que puedas marcar tu entrada y salida',
    },

    accordion: {
      no_item: 'No hay elementos',
    },

    recurrence_edit_type: {
      title: {
        delete: '¿Eliminar {{recordName}} recurrente?',
        update: '¿Actualizar {{recordName}} recurrente?',
      },
      this: '{{recordName}} de este día únicamente',
      this_and_following: '{{recordName}} de este día en adelante',
      all: '{{recordName}} de toda la serie',
    },

    feature_disabled: {
      desc: 'Esta función está desactivada actualmente en tu espacio de trabajo. Contacta a tu gerente para obtener más información.',
    },

    new_updates_modal: {
      title: {
        available: 'Nueva actualización disponible',
        required: 'Actualización necesaria',
      },
      update_now: 'Actualizar ahora',
      version: 'Nueva versión: {{version}}',
      current_version: '*Versión actual: {{version}}',
      required_note: 'Actualiza la aplicación para continuar',
    },

    request_notifications_permission_screen: {
      title: '¡No te pierdas nada!',
      subtitle:
        'Permite las notificaciones para recibir las últimas novedades, solicitudes y mensajes de tu equipo',
      content: {
        manager: {
          shift: {
            title: 'Esperando aprobación 🚀',
            body: '{{employeeName}} quiere ofrecer el turno del {{time}} | {{extra}}',
          },
          timesheet: {
            title: 'Esperando aprobación 🚀',
            body: '{{employeeName}} ha enviado una hoja de horas del {{time}} | 7h30m',
          },
          leave_request: {
            title: 'Esperando aprobación 🚀',
            body: '{{employeeName}} ha enviado una solicitud de licencia para el {{time}} | 7h30m | Vacaciones',
          },
          shift_request: {
            title: 'Esperando aprobación 🚀',
            body: '{{employeeName}} quiere intercambiar el turno del {{time}}',
          },
        },
        employee: {
          title: 'El turno comienza en {{distance}} minutos ⏰',
        },
      },
      note: 'No te enviaremos spam. Solo te enviaremos notificaciones relacionadas con el trabajo.',
      allow_now: 'Permitir notificaciones',
      maybe_later: 'Quizás más tarde',
    },

    no_internet_screen: {
      headline: 'Sin conexión a internet',
    },

    schedule_tour: {
      assign_shifts: {
        title: 'Asigna turnos en segundos',
        description:
          'Toca una celda vacía para crear un turno.\nMantén presionado un turno para verlo, editarlo o eliminarlo.',
      },
      view_shifts_by_week: {
        title: 'Consulta los turnos por semana',
        description: 'Desliza a la izquierda o a la derecha para ver los turnos de otras semanas.',
      },
      view_shifts_by_persion_or_date: {
        title: 'Consulta los turnos por persona o fecha',
        description:
          'Toca un empleado o una fecha para ver los turnos.\nMantén presionado un empleado para moverlo al principio de la lista.',
      },
      share_shifts: {
        title: 'Comparte horarios al instante',
        description:
          'Después de asignar los turnos, toca Publicar para notificar a los empleados los nuevos horarios.',
      },
      view_staff: {
        title: 'Consulta las horas y la asistencia del personal',
        description: 'Mira quién aceptó su turno, quién está trabajando y quién tiene libre.',
      },
      try_web_app: {
        title: 'Disfruta de todas las funciones en la versión de escritorio de Norvik',
        description:
          'Visita {{- webAppUrl}} en tu computadora para acceder a todas las funciones y programar con más facilidad, con la ventaja de una pantalla más grande y atajos de teclado.',
      },
    },

    cannot_work_modal: {
      title: '¿No puedes trabajar?',
      headline: 'Busca quién cubra tu turno',
      offer: 'Ofrecer turno',
      offer_desc: 'Invita a miembros disponibles del equipo a trabajar este turno',
      trade: 'Intercambiar turno',
      trade_desc: 'Intercambia el turno directamente con un miembro del equipo adecuado',
      notify_manager: 'Avisar al gerente',
      notify_manager_desc: 'Deja que el gerente busque quién te cubra',
      note: 'Según la política de tu empresa, es posible que sigas siendo responsable de este turno hasta que otro miembro del equipo lo tome y tu gerente lo apruebe.',
      notify_manager_options: {
        title: '¿Cómo quieres avisar a tu gerente?',
        subtitle: 'Elige una de las siguientes opciones',
        option1: 'Enviar un mensaje privado a tu gerente',
        option1_desc: 'Habla con tu gerente para acordar un reemplazo',
        option2: 'Rechazar este turno',
        option2_desc: 'El turno se marcará como rechazado',
      },
    },

    shifts_schedule_screen: {
      open_shift: 'Abierto',
      publish_shifts_modal_title: 'Publica tu horario',
      select_shifts_to_publish: 'Selecciona los turnos para publicar',
      publish_shifts_type: {
        headline: '¿Cómo quieres notificar a tu personal?',
        notify_only: 'Solo notificar',
        notify_only_desc:
          'El personal recibe una notificación por correo electrónico y en el teléfono, y los turnos se marcan como confirmados',
        no_notification: 'Sin notificación',
        no_notification_desc:
          'El personal no recibe ninguna notificación y los turnos se marcan como confirmados',
        notify_and_require_confirmation: 'Notificar y pedir confirmación',
        notify_and_require_confirmation_desc:
          'El personal debe confirmar sus turnos después de recibir la notificación',
      },
      empty: {
        headline: 'Programar es más fácil',
        body: 'Asigna turnos con unos pocos toques.\nLos horarios llegan directamente a los teléfonos del personal',
        add_new_shift: 'Agregar turnos',
        add_new_shift_description: 'Asigna los turnos manualmente',
        upload_photos: 'Subir fotos',
        upload_photos_description: 'Sube fotos de tu horario',
        copy_shifts: 'Copiar turnos',
        copy_shifts_description: 'De la semana anterior a esta',
        edit_schedule_description: 'Detalles de {{scheduleName}}',
      },
      filter_empty: {
        headline: 'Ningún turno coincide con tu filtro',
        body: 'Ajusta el filtro e inténtalo de nuevo',
      },
      filter: {
        default: 'turnos',
        with_position: '{{shifts}} de {{position}}',
        with_states: '{{shifts}} ({{states}})',
        with_schedule: ' en el horario {{scheduleName}}',
        with_time_range: ' desde {{fromTime}} hasta {{toTime}}',
      },
      tour_title: 'Cómo funciona el horario',
      export_schedule_title: 'Exportar horario',
      export_schedule_description: 'A tabla, imagen o calendario',
      add_employees_to_schedule: {
        title: 'Agregar empleados al horario {{scheduleName}}',
        add_new: 'Agregar empleados nuevos',
        add_existing: 'Agregar empleados existentes',
      },
      swipe_left_end: {
        headline: {
          advanded_scheduling_available: 'Usa el filtro para ver turnos anteriores',
        },
        body: {
          advanded_scheduling_available:
            'Al deslizar a la izquierda solo puedes ver los turnos de las últimas 2 semanas. Para ver horarios anteriores, toca el botón de filtro en la esquina superior derecha de la pantalla.',
        },
      },
      swipe_right_end: {
        headline: {
          advanded_scheduling_available: 'Usa el filtro para ver turnos futuros',
        },
        body: {
          advanded_scheduling_available:
            'Al deslizar a la derecha solo puedes ver los turnos de los próximos 4 meses. Para ver horarios posteriores, toca el botón de filtro en la esquina superior derecha de la pantalla.',
        },
      },
      publish_shift_desc: 'Publicar {{count}} turno en borrador',
      publish_shift_desc_plural: 'Publicar {{count}} turnos en borrador',
      copy_from_week: 'Semana de origen',
      copy_select_week: 'Estás copiando turnos de la semana {{fromWeek}} a la semana {{toWeek}}',
      copy_confirmation: '¿Copiar los turnos de la semana {{fromWeek}} a la semana {{toWeek}}?',
      copy_warning: '\n⚠️ Si ya agregaste turnos a esta semana, al copiar podrían duplicarse.',
      tour_text: 'Cómo programar en Norvik',
      missing_info_modal: {
        desc: 'Hemos notado que a {{employeeName}} le falta la dirección de correo electrónico. ¿Quieres darle un código de unión ahora?\nAsí podrá iniciar sesión en la aplicación Norvik para ver y confirmar sus horarios.',
        desc_plural:
          'Hemos notado que a {{employeeName}} les falta la dirección de correo electrónico. ¿Quieres darles un código de unión ahora?\nAsí podrán iniciar sesión en la aplicación Norvik para ver y confirmar sus horarios.',
      },
    },

    shifts_date_details_screen: {
      open_shift: 'Turno abierto',
      unassigned: 'Sin asignar',
      employees: 'Empleados',
      total_hours: 'Total de horas',
      empty: {
        headline: 'Aún no hay datos',
        body: 'Todos los turnos, licencias e indisponibilidades del {{date}} aparecerán aquí',
        body_with_schedule:
          'Todos los turnos, licencias e indisponibilidades del horario {{scheduleName}} del {{date}} aparecerán aquí',
        body_with_on_shift: 'Todos los turnos en curso del {{date}} aparecerán aquí',
        body_with_on_break: 'Todos los turnos en descanso del {{date}} aparecerán aquí',
        body_with_late: 'Todos los turnos con retraso del {{date}} aparecerán aquí',
        body_with_leave: 'Todas las solicitudes de licencia aprobadas del {{date}} aparecerán aquí',
      },
    },

    shifts_week_details_screen: {
      empty: {
        headline: 'Aún no hay datos',
        body: {
          all: 'Todos los turnos de esta semana aparecerán aquí',
          open: 'Todos los turnos abiertos de esta semana aparecerán aquí',
          awaiting_to_confirm: 'Todos los turnos sin confirmar de esta semana aparecerán aquí',
        },
      },
    },

    my_schedule_screen: {
      filter_empty: {
        headline: 'Ningún turno coincide con tu filtro',
        body: 'Ajusta el filtro e inténtalo de nuevo',
      },
      my_shifts: {
        empty: {
          headline: 'Aún no hay turnos',
          body: 'Te mantendremos al tanto de las novedades del horario',
        },
        filter_message: {
          default: 'Turnos ({{states}})',
          with_from: ' desde {{fromTime}}',
          with_to: ' hasta {{toTime}}',
        },
      },
    },

    employee_shifts_screen: {
      empty: {
        headline: 'Aún no hay datos',
        body: 'Todos los turnos, licencias e indisponibilidades de {{employeeName}} en el horario {{scheduleName}} aparecerán aquí',
      },
      filter_message: 'Turnos ({{states}})',
    },

    open_shifts_screen: {
      title: 'Turnos abiertos',
      request_to_claim_shift_success: 'Solicitud para reclamar enviada',
      empty: {
        headline: 'Aún no hay datos',
        body: 'Todos los turnos abiertos de esta semana aparecerán aquí',
      },
      claim_confirmation: '¿Reclamar este turno?',
    },

    new_shift_screen: {
      new_shift: 'Nuevo turno',
      availability_note: {
        all_day: 'todo el día',
        already_has_shifts_note: 'ya tiene un turno programado',
        from_to: 'de {{fromTime}} a {{toTime}}',
        on_leave_note: 'está de licencia {{leaveTime}}',
        unavailable_note: 'no está disponible {{unavailableTime}}',
        preferred_note: 'prefiere trabajar {{preferredTime}}',
        full_note: ' en la fecha seleccionada.',
      },
      require_claim_approval: 'Requerir aprobación al reclamar',
      unpaid_break_desc: 'La persona asignada deberá marcar su salida para los descansos no remunerados',
      auto_deduct_unpaid_break_desc:
        'Los descansos no remunerados se descontarán automáticamente de las hojas de horas',
      num_of_copies: 'Hacer más copias',
      num_of_copies_error: 'Puedes crear 10 copias como máximo',
      recurring_note: '*No se puede repetir al crear turnos abiertos con copias',
      end_time_error: 'El turno debe terminar después de su inicio',
      until_close: 'Cierre',
      remove_assignee: 'Quitar a la persona',
      add_more_assignee: 'Asignar a otra persona',
      no_position: 'Sin cargo',
      business_decline_desc:
        'BD = Business Decline (baja actividad). Indica al empleado que su turno dura hasta que baje la actividad del negocio.',
      add_group_to_assignee: 'Agregar "{{groupName}}" a los cargos de {{assigneeName}}',
    },

    edit_shift_screen: {
      title: 'Editar turno',
      recurrence_edit_note: 'Los turnos de la serie con entrada marcada no se actualizarán.',
    },

    delete_shift: {
      delete_multiple_message: '¿Eliminar {{count}} turno de forma permanente?',
      delete_multiple_message_plural: '¿Eliminar {{count}} turnos de forma permanente?',
    },

    shift_details_screen: {
      total_on_shift: 'Tiempo total en turno',
      publish_shift: 'Publicar turno',
      reassign_shift: 'Reasignar turno',
      edit_menu_item: 'Editar turno',
      delete_menu_item: 'Eliminar turno',
      recurrence_delete_note: 'Los turnos de la serie con entrada marcada no se eliminarán.',
      manager_notes: 'Notas de los gerentes',
      status_description: {
        draft: 'Borrador',
        opening: 'Abierto. A la espera de que un empleado lo reclame',
        assigned: 'Esperando la confirmación de {{employeeName}}',
        confirmed: 'Confirmado por {{employeeName}}',
        rejected: 'Rechazado por {{employeeName}}',
        on_shift: '{{employeeName}} está en turno',
        on_break: '{{employeeName}} está en descanso',
        late: '{{employeeName}} lleva {{distance}} de retraso',
        absent: '{{employeeName}} no se presentó a su turno',
        finished: 'Finalizado por {{employeeName}}',
      },
      shift_offer_state: {
        pending: 'Esperando que los miembros del equipo acepten la oferta de turno',
        accepted: 'Esperando que los gerentes aprueben la oferta de turno',
        refused: 'Los miembros del equipo rechazaron la oferta de turno',
        rejected: 'La oferta de turno fue rechazada',
        approved: 'Ofrecido por {{requesterName}}',
      },
      shift_swap_state: {
        pending: 'Esperando que los miembros del equipo acepten el intercambio de turno',
        accepted: 'Esperando que los gerentes aprueben el intercambio de turno',
        refused: 'Los miembros del equipo rechazaron el intercambio de turno',
        rejected: 'El intercambio de turno fue rechazado',
        approved: 'Intercambiado con {{requesterName}}',
      },
      require_claim_approval_note: 'Para reclamar este turno se requiere la aprobación de los gerentes',
      punch_details: 'Detalles de la marcación',
      from_kiosk: 'Desde la aplicación de kiosco',
      claim_details: {
        headline: 'Solicitudes para reclamar',
        approve_shift_claim_request_success: 'Solicitud para reclamar aprobada',
        reject_shift_claim_request_success: 'Solicitud para reclamar rechazada',
        cancel_shift_claim_request_success: 'Solicitud para reclamar cancelada',
        approve_shift_claim_request_confirmation: '¿Aprobar esta solicitud para reclamar el turno?',
        reject_shift_claim_request_confirmation: '¿Rechazar esta solicitud para reclamar el turno?',
        cancel_shift_claim_request_confirmation: '¿Cancelar esta solicitud para reclamar el turno?',
      },
      no_timesheet_submitted: {
        headline: 'Hoja de horas no enviada',
        description:
          'Porque la duración total del turno es menor que la duración mínima requerida para una hoja de horas (15 minutos).',
      },
      delete_confirmation: '¿Eliminar este turno de forma permanente?',
      reject_confirmation: '¿Rechazar este turno?',
      sync_success: 'Las marcaciones se sincronizaron correctamente con el servidor de Norvik',
      norvik_notices: 'Notas de Norvik',
      unpaid_break_note: 'No olvides marcar tu salida para tomar {{duration}} de descanso no remunerado.',
      auto_deduct_unpaid_break_note:
        'Se descontarán automáticamente {{duration}} de descanso no remunerado de las hojas de horas.',
      no_auto_deduct_unpaid_break_note:
        'No se descontarán automáticamente {{duration}} de descanso no remunerado porque ya marcaste tu salida para ese descanso.',
      attendance_warning: {
        retrying: 'Reintentando...',
        sync_failed: 'Esta marcación no se pudo sincronizar con el servidor de Norvik',
        sync_failed_plural: 'Algunas marcaciones no se pudieron sincronizar con el servidor de Norvik',
        offsite: '{{employeeName}} estaba a {{distance}} del lugar de trabajo',
        clocked_in_early: '{{employeeName}} marcó su entrada {{distance}} antes de lo previsto',
        clocked_in_late: '{{employeeName}} marcó su entrada con {{distance}} de retraso',
        clocked_out_early: '{{employeeName}} marcó su salida {{distance}} antes de lo previsto',
        photo_being_uploaded: 'La foto se ha tomado y se está subiendo',
      },
    },

    client_details_screen: {
      title: 'Notas del cliente',
      notes: {
        button: 'Agregar nota',
        placeholder: '+ Agregar una nota...',
        empty: {
          headline: 'No hay notas',
          body: 'Este cliente aún no tiene notas.\nToca el botón de abajo para agregar una nota.',
        },
      },
    },

    upload_schedule_photos: {
      title: 'Subir horario',
      description: 'Nuestro sistema analizará las fotos que subas para generar los turnos automáticamente.',
      select_photos: 'Seleccionar fotos',
      add_more_photos: 'Agregar más fotos',
      effective_time_range: 'Período de vigencia',
      effective_time_range_desc: 'El período en el que están vigentes los horarios anteriores.',
      upload_error: 'No se pudieron subir las fotos del horario. Inténtalo de nuevo',
      uploaded_count: 'subidas: {{done}} de {{total}}',
      partial_upload_error: 'Algunas fotos no se pudieron subir. Inténtalo de nuevo',
    },

    schedule_photos_viewer: {
      delete_menu_item: 'Eliminar foto',
      delete_confirmation: '¿Eliminar esta foto del horario de forma permanente?',
    },

    shift_schedule_export_screen: {
      title: 'Exportar horario',
      export: 'Exportar',
      export_to_csv: {
        title: 'Exportar a hoja de cálculo',
        body: 'Útil para hacer cálculos, por ejemplo, sumar las horas programadas',
      },
      export_to_image: {
        title: 'Exportar como imagen',
        body: 'Compártela con tus empleados o imprímela para consultarla fácilmente',
        under_maintenance: `La exportación de horarios como imagen está en mantenimiento. Imprime tus horarios desde nuestra aplicación web en ${WebDashboard.host}.\n\n¡Disculpa las molestias!`,
      },
      sync_with_gg_calendar: {
        title: 'Sincronizar con calendarios',
        description: {
          my_shifts:
            'Usa esta URL para sincronizar tus turnos con Google Calendar o el calendario del iPhone',
          schedules:
            'Usa esta URL para sincronizar todo tu horario con Google Calendar o el calendario del iPhone',
        },
        body: 'Organiza tus horarios y compártelos fácilmente con otras personas',
        how_to_use: {
          subhead: '¿Cómo usar esta URL?',
          step1: 'Copia esta URL',
          google: {
            step2: 'Abre la versión web de Google Calendar',
            step3: 'En el lado izquierdo, busca "Otros calendarios" y haz clic en el botón "+"',
            step4: 'Selecciona "Desde URL"',
            step5: 'Pega la URL que acabas de copiar',
            step6: 'Haz clic en "Agregar calendario"',
            step7:
              'Abre https://calendar.google.com/calendar/syncselect y asegúrate de que "Norvik Calendar" esté marcado',
          },
          ios: {
            step2: 'Vuelve a tu iPhone y ve a Configuración > Calendario > Cuentas > Agregar cuenta',
            step3: 'Toca "Otra" (la última opción, más pequeña)',
            step4: 'Toca "Agregar calendario suscrito" (la última opción)',
            step5: 'Pega la URL que acabas de copiar',
          },
        },
      },
      message:
        'Tómate un café mientras preparamos tu horario. Lo recibirás en tu correo electrónico en un minuto o dos.',
    },

    walkthrough: {
      create_group_color_button: {
        title: 'Color del cargo',
        description:
          'Si no encuentras un cargo que coincida, puedes agregar uno nuevo. Toca este botón para elegir su color.',
      },
      scheduler: {
        welcome: {
          title: 'Norvik Scheduler 🗓️',
          description:
            'Estamos aquí para ayudarte a crear y compartir el primer horario de tu equipo en Norvik, y a ganar un tiempo valioso.',
          button: '¡Genial! Muéstrame cómo funciona',
        },
        blank_cell: {
          title: 'Agregar un turno',
          description:
            'Toca una celda vacía para asignar turnos a un empleado o crear turnos abiertos en la fecha seleccionada',
        },
        employee_cell: {
          title: 'Ver los horarios de un empleado',
          description: 'Toca un empleado para ver sus horarios',
        },
        date_cell: {
          title: 'Ver los horarios de una fecha',
          description: 'Toca una fecha para ver los horarios de ese día',
        },
        add_employee_cell: {
          title: 'Agregar empleados',
          description: 'Toca este botón para agregar empleados nuevos o existentes a este horario',
        },
        switch_schedule: {
          title: 'Cambiar de horario',
          description: 'Toca este botón para seleccionar otro horario',
        },
      },
      scheduler_availability: {
        welcome: {
          title: 'Disponibilidad de los empleados',
          body: 'Mostramos aquí todas las solicitudes de permiso aprobadas, indisponibilidades y horarios de trabajo preferidos de tus empleados para facilitar la creación de horarios para tu equipo.',
          button: 'Ok, muéstrame',
        },
        leave: {
          title: 'En Permiso',
          desc: '{{employeeName}} está de licencia este día',
        },
        preferred: {
          title: 'Preferencia de Trabajo',
          desc: '{{employeeName}} prefiere trabajar este día en particular',
        },
        unavailable: {
          title: 'No Disponible',
          desc: '{{employeeName}} ha indicado que no está disponible este día',
        },
      },
      blank_scheduler: {
        add_new_shift: {
          title: 'Agregar turnos',
          description:
            'Agrega turnos manualmente eligiendo fecha, hora, persona asignada, cargo y sitio de trabajo en una vista de calendario.',
        },
        copy_shifts: {
          title: 'Copiar turnos',
          description:
            'Copia los turnos de la semana anterior a esta semana para editar y crear el horario más rápido.',
        },
      },
      checklists: {
        instruction: {
          title: 'Listas de tareas ✅',
          body: 'Acabamos de lanzar las listas de tareas, que te permiten asignar tareas a tus empleados y hacerles seguimiento a diario.',
          button: 'Ok, muéstrame',
        },
        task_lists: {
          title: 'Listas de tareas de hoy',
          description:
            'Aquí se mostrarán las listas de tareas que asignaste a tus empleados al crear turnos.',
        },
      },
      message_board: {
        instruction: {
          title: 'Message Boards 📨',
          body: 'Hace poco presentamos los tablones, diseñados para anuncios y conversaciones importantes.\n\nPuedes elegir los destinatarios e indicar si deben confirmar la lectura de los mensajes.',
          button: 'Ok, muéstrame',
        },
      },
    },

    offer_shift_screen: {
      title: 'Ofrecer turno',
      headline: 'Quieres ofrecer este turno',
      select_person: 'Selecciona a las personas a las que quieres ofrecer este turno',
      note: 'Sigues siendo responsable de tu turno hasta que el gerente lo apruebe',
      no_available_members: 'No hay miembros del equipo disponibles a quienes ofrecer este turno',
      send: 'Enviar {{count}} oferta',
      send_plural: 'Enviar {{count}} ofertas',
      confirmation: 'Confirmar oferta de turno',
      success_message: '{{count}} oferta enviada',
      success_message_plural: '{{count}} ofertas enviadas',
    },

    swap_shift_screen: {
      title: 'Intercambiar turno',
      headline: 'Quieres intercambiar este turno',
      select_target_shift: 'Selecciona los turnos que quieres a cambio',
      note: 'Sigues siendo responsable de tu turno hasta que el gerente lo apruebe',
      no_available_shifts: 'No hay turnos disponibles para intercambiar',
      send: 'Enviar {{count}} oferta de intercambio',
      send_plural: 'Enviar {{count}} ofertas de intercambio',
      success_message: '{{count}} oferta de intercambio enviada',
      success_message_plural: '{{count}} ofertas de intercambio enviadas',
      confirmation: 'Confirmar intercambio',
    },

    shift_requests_screen: {
      title: 'Solicitudes de turno',
      empty: {
        headline: 'No hay solicitudes que esperen tu aprobación',
        body: 'Las ofertas de turno y de intercambio pendientes aparecerán aquí',
      },
    },

    my_shift_requests_screen: {
      title: 'Mis solicitudes de turno',
      empty: {
        headline: 'No tienes solicitudes de turno',
        body: 'Tus ofertas de turno y de intercambio aparecerán aquí',
      },
    },

    shift_offer_details_screen: {
      title: 'Oferta de turno',
      headline: 'Ofrece este turno: {{employeeName}}',
      receivers_desc: 'A los siguientes empleados',
      not_accepted_yet: 'Aún sin aceptar',
      approve_shift_offer_request_success: 'Oferta de turno aprobada',
      accept_shift_offer_request_success: 'Oferta de turno aceptada',
      delete_menu_item: 'Eliminar oferta de turno',
      cancel_menu_item: 'Cancelar oferta de turno',
      approve_shift_offer_request_confirmation: '¿Aprobar esta oferta de turno?',
      accept_shift_offer_request_confirmation: '¿Aceptar esta oferta de turno?',
      delete_confirmation: '¿Eliminar esta oferta de turno?',
      cancel_confirmation: '¿Cancelar esta oferta de turno?',
    },

    shift_swap_details_screen: {
      title: 'Intercambio de turno',
      headline: 'Propone intercambiar este turno: {{employeeName}}',
      receivers_desc: 'Por los siguientes turnos',
      approve_shift_swap_request_success: 'Oferta de intercambio aprobada',
      accept_shift_swap_request_success: 'Oferta de intercambio aceptada',
      delete_menu_item: 'Eliminar oferta de intercambio',
      cancel_menu_item: 'Cancelar oferta de intercambio',
      approve_shift_swap_request_confirmation: '¿Aprobar esta oferta de intercambio de turno?',
      accept_shift_swap_request_confirmation: '¿Aceptar esta oferta de intercambio de turno?',
      status_description: {
        pending: 'Esperando que {{accepterName}} acepte este intercambio',
        accepted: '{{accepterName}} ha aceptado este intercambio',
        refused: '{{refuserName}} ha rechazado este intercambio',
        approved: '{{approverName}} ha aprobado este intercambio',
        rejected: '{{rejecterName}} ha denegado este intercambio',
      },
      delete_confirmation: '¿Eliminar esta oferta de intercambio de turno?',
      cancel_confirmation: '¿Cancelar esta oferta de intercambio de turno?',
    },

    timeclock: {
      camera: 'Cámara',
      location: 'Ubicación',
      wifi: 'Wifi',
      comment_placeholder: '+ Escribe aquí tu nota...',
      clocked_in_elsewhere: 'Marca la salida de tu turno actual antes de empezar otro',
      next_shift_is_open: 'Este turno ha terminado. Marca la entrada en el siguiente',
      slide_to_clock_in: 'Desliza para marcar entrada',
      slide_to_clock_out: 'Desliza para marcar salida',
      slide_to_finish: 'Desliza para finalizar',
      clocking_in: 'MARCANDO ENTRADA...',
      clocking_out: 'MARCANDO SALIDA...',
      finishing: 'FINALIZANDO...',
      unscheduled_shift: 'Turno sin programar',
      kept_on_phone:
        'El servidor aún no ha respondido. La marcación está guardada en este teléfono y se enviará automáticamente.',
      punch_refused: 'La marcación no se ha aceptado: {{punch}}.',
      photo_refused: 'La foto no se ha aceptado. La marcación se envía sin ella: {{punch}}.',
      sent_without_photo: 'No se ha podido tomar la foto. La marcación se envía sin ella.',
      via_camera: {
        loading_camera: 'Cargando cámara',
        enable_camera_access: 'Permitir acceso a la cámara',
        camera_not_available: 'No se pudo abrir la cámara\nInténtalo de nuevo',
      },
      via_location: {
        getting_current_location: 'Obteniendo la ubicación actual',
        enable_location_access: 'Permitir acceso a la ubicación',
        location_not_available: 'No se pudo obtener la ubicación actual\nInténtalo de nuevo',
        in_radius_check_in:
          'Debes estar en un radio de {{radius}}m para marcar entrada o salida en este lugar',
        offsite_warning: 'Estás a {{distance}} de tu lugar de trabajo',
        offsite_block:
          'No puedes marcar entrada ni salida porque estás a más de {{radius}} de tu lugar de trabajo ({{distance}}).',
      },
      via_wifi: {
        instruction:
          'Permite el acceso a la ubicación, activa el wifi y conéctate a la siguiente red para continuar',
        getting_current_wifi: 'Obteniendo información de la red actual',
        connect_to_wifi: 'Activa el wifi y conéctate a la siguiente red para continuar:',
        current_wifi: 'Información de tu red wifi actual',
        current_wifi_not_match: 'Tu red wifi actual no coincide',
        wifi_not_available: 'No se pudo obtener información de la red actual\nInténtalo de nuevo',
      },
    },

    finish_shift_screen: {
      title: 'Resumen del turno',
      warning: {
        too_short:
          'La duración total del turno es menor que la duración mínima requerida para una hoja de horas (15 minutos). Si seleccionas Finalizar, el turno terminará, pero es posible que no se envíe una hoja de horas.',
        unfinished_tasks: 'Tienes tareas sin terminar. ¿Quieres finalizar este turno de todos modos?',
      },
      error_message: 'Vuelve a marcar tu salida antes de finalizar este turno',
    },

    new_time_card_screen: {
      have_assigned_shift_warning:
        'Ya tienes un turno asignado en este momento. Finalízalo antes de comenzar uno nuevo.',
    },

    today_shift_item: {
      break_ends: 'Fin del descanso',
      break_ends_body: 'Tu descanso terminará en 1 minuto',
      no_shift: '¡A descansar! No tienes turnos programados para hoy.',
      clocked_in_at: '¡Marcaste tu entrada a las {{time}}!{{- timezone}}',
      clocked_out_at: '¡Marcaste tu salida a las {{time}}!{{- timezone}}',
      next_on: 'Tu próximo turno es el {{date}}',
      late: '¡Llevas {{distance}} de retraso en tu turno!',
    },

    timesheet_form_screen: {
      edit_timesheet: 'Editar hoja de horas',
      new_timesheet: 'Nueva hoja de horas',
      in: 'Entrada',
      out: 'Salida',
    },

    timesheets_screen: {
      title: 'Hojas de horas',
      round_success_message: 'Hoja de horas redondeada',
      approve_all: 'Aprobar hojas de horas pendientes',
      approve_all_confirmation: '¿Aprobar {{count}} hoja de horas pendiente de arriba?',
      approve_all_confirmation_plural: '¿Aprobar las {{count}} hojas de horas pendientes de arriba?',
      new_timesheet: 'Nueva hoja de horas',
      new_timesheet_desc: 'Ingresa las horas a mano',
      export: 'Exportar hojas de horas',
      export_desc: 'Exportar a hoja de cálculo',
      empty: {
        headline: 'No hay hojas de horas para mostrar',
        body: 'Las hojas de horas pendientes aparecerán aquí cuando el personal finalice sus turnos',
        button: 'Agregar hoja de horas',
        button_description: '',
      },
      item: {
        from_leave: 'Por licencia',
        from_shift_work: 'Por turno',
        manual: 'Manual',
      },
      approve_confirmation: '¿Aprobar esta hoja de horas?',
      reject_confirmation: '¿Rechazar esta hoja de horas?',
      round_confirmation: '¿Redondear esta hoja de horas?',
      filter_message: {
        default: 'Hojas de horas ({{states}})',
        with_sources: ' registradas {{sources}}',
        with_from: ' desde {{fromTime}}',
        with_to: ' hasta {{toTime}}',
        with_employee_name: ' de {{employeeName}}',
        with_schedule_names: ' en {{scheduleNames}}',
      },
    },

    new_timesheet_screen: {
      total_hours_conclusion: 'Vas a enviar',
      add_unpaid_break: 'Agregar descanso no remunerado',
      break_duration_error: 'La duración del descanso debe ser mayor que 0',
      multi_days_note: '{{fromDate}},\u00a0{{fromTime}} - {{toDate}},\u00a0{{toTime}}',
      save_as_draft_message: '¿Quieres guardar esta hoja de horas como borrador?',
    },

    resubmit_timesheet_screen: {
      title: 'Reenviar hoja de horas',
    },

    my_timesheets_screen: {
      filter_empty: {
        headline: 'Ninguna hoja de horas coincide con tu filtro',
        body: 'Ajusta el filtro e inténtalo de nuevo',
      },
      empty: {
        headline: 'Horas trabajadas',
        body: 'Tus horas trabajadas aparecerán aquí a la espera de que tu gerente las confirme',
        button: 'Enviar hoja de horas',
        button_description: 'Toca abajo para enviar una manualmente',
      },
      filter_message: {
        default: 'Hojas de horas ({{states}})',
        with_from: 'Hojas de horas ({{states}}) desde {{fromTime}}',
        with_from_to: 'Hojas de horas ({{states}}) desde {{fromTime}} hasta {{toTime}}',
      },
    },

    timesheet_details_screen: {
      title: 'Hoja de horas',
      timesheet_from_shift: 'Esta hoja de horas se registró a partir de este turno',
      timesheet_from_unscheduled_shift:
        'Esta hoja de horas se registró a partir de este turno (SIN PROGRAMAR)',
      timesheet_from_leave: 'Esta hoja de horas se registró a partir de esta licencia',
      edit_menu_item: 'Editar hoja de horas',
      delete_menu_item: 'Eliminar hoja de horas',
      reject_menu_item: 'Rechazar hoja de horas',
      round_menu_item: 'Redondear hoja de horas',
      withdraw_menu_item: 'Retirar hoja de horas',
      delete_confirmation: '¿Eliminar esta hoja de horas de forma permanente?',
    },

    timesheets_export_screen: {
      title: 'Exportar',
      export: 'Exportar',
      no_schedule_selected_note:
        'Se exportarán todas las hojas de horas aprobadas de los empleados activos de todos los horarios.',
      message:
        'Tómate un café mientras preparamos la hoja de horas. La recibirás en tu correo electrónico en un minuto o dos.',
      schedule_selected_note:
        'Se exportarán todas las hojas de horas aprobadas de los empleados activos del horario {{scheduleName}}.',
    },

    leaves_screen: {
      title: 'Licencias',
      approve_all: 'Aprobar licencias pendientes',
      approve_all_confirmation: '¿Aprobar la(s) solicitud(es) de ausencia pendiente(s) arriba?',
      approve_all_confirmation_plural: '¿Aprobar las solicitudes de ausencia pendientes arriba?',
      leave_category: 'Categoría de licencia',
      notify_manager: 'Avisar al gerente',
      paid: 'Licencia remunerada',
      unpaid: 'Licencia no remunerada',
      empty: {
        headline: 'No hay solicitudes que esperen tu aprobación',
        information: 'Toca abajo para crear una para tu personal',
        button: 'Crear solicitud de licencia',
      },
      approve_confirmation: '¿Aprobar esta solicitud de licencia?',
      reject_confirmation: '¿Rechazar esta solicitud de licencia?',
      cancel_confirmation: '¿Cancelar esta solicitud de licencia?',
      cancel_warning:
        'Se eliminarán todas las hojas de horas generadas a partir de esta solicitud de licencia',
      filter_message: {
        default: 'Solicitudes de licencia ({{states}})',
        with_from: ' desde {{fromTime}}',
        with_to: ' hasta {{toTime}}',
        with_employee_name: ' de {{employeeName}}',
        with_schedule_names: ' en {{scheduleNames}}',
      },
    },

    myleaves_screen: {
      empty: {
        headline: 'No tienes solicitudes de licencia',
        body: 'Toca abajo para solicitar una nueva licencia',
        button: 'Enviar nueva solicitud',
      },
      filter_empty: {
        headline: 'Ninguna solicitud de licencia coincide con tu filtro',
        body: 'Ajusta el filtro e inténtalo de nuevo',
      },
      filter_message: {
        default: 'Solicitudes de licencia ({{states}})',
        with_from: 'Solicitudes de licencia ({{states}}) desde {{fromTime}}',
        with_from_to: 'Solicitudes de licencia ({{states}}) desde {{fromTime}} hasta {{toTime}}',
      },
    },

    new_leave_screen: {
      title: 'Nueva licencia',
      leave_hours: 'Horas de licencia',
      day_leave_hours: 'Horas de licencia por día',
      paid_leave_hours: 'Horas remuneradas por día',
      leave_hours_conclusion: 'Estás solicitando',
      leave_hours_note: 'Para los días no laborables, ingresa cero horas',
      save_as_draft_message: '¿Guardar esta solicitud de licencia como borrador?',
    },

    edit_leave_screen: {
      title: 'Editar licencia',
      warning:
        'Si cambias las fechas o la categoría de la solicitud de licencia, es posible que también se actualicen las hojas de horas correspondientes.',
    },

    resubmit_leave_screen: {
      title: 'Reenviar licencia',
    },

    leave_details_screen: {
      title: 'Solicitud de licencia',
      edit_menu_item: 'Editar solicitud de licencia',
      delete_menu_item: 'Eliminar solicitud de licencia',
      cancel_menu_item: 'Cancelar solicitud de licencia',
      withdraw_menu_item: 'Retirar solicitud de licencia',
      reject_menu_item: 'Rechazar solicitud de licencia',
      delete_confirmation: '¿Eliminar esta solicitud de licencia de forma permanente?',
    },

    my_availability_screen: {
      title: 'Mi disponibilidad',
      empty: 'No hay preferencias definidas',
      employee_title: 'Disponibilidad de {{employeeName}}',
      delete_confirmation: '¿Eliminar esta preferencia de forma permanente?',
      preference: 'Preferencia',
      preference_plural: 'Preferencias',
      availability_disabled_note:
        'La disponibilidad está desactivada en tu espacio de trabajo. Solo los propietarios y gerentes pueden agregar disponibilidad',
    },

    add_availability_screen: {
      title: 'Agregar preferencia',
      preferred_working_time: 'Preferido para trabajar',
      recurring_note: '*Solo se pueden repetir las preferencias de un solo día.',
      note: 'Si no estarás disponible por vacaciones, enfermedad, etc., envía una solicitud de licencia',
      unavailable: 'No disponible para trabajar',
    },

    edit_availability_screen: {
      title: 'Editar preferencia',
    },

    availability_details_screen: {
      edit_menu_item: 'Editar preferencia',
      delete_menu_item: 'Eliminar preferencia',
    },

    messages_screen: {
      new_message: 'Envía un mensaje...',
      leave_channel: 'Salir de este canal',
      manage_channel: 'Ver detalles del canal',
      manage_channel_description: '',
      everyone_channel_empty_title: 'Canal de chat público para todos los empleados',
      announcements_channel_empty_title: 'Anuncios de la gerencia',
      everyone_channel_empty_subtitle:
        'Todos los miembros del equipo recibirán notificaciones de los últimos mensajes',
      empty_read_receipts: 'Los miembros del equipo que lean este mensaje aparecerán aquí',
      delete_message: 'Eliminar mensaje',
      delete_message_note:
        'Nota: es posible que el propietario del espacio de trabajo pueda seguir viendo este mensaje después de eliminarlo.',
      edit_history: 'Historial de cambios',
      archive_channel: 'Archivar este canal',
      unarchive_channel: 'Desarchivar este canal',
      leave_confirmation: '¿Salir de este canal?',
      view_employee_schedules: 'Ver los horarios de {{employeeName}}',
      delete_confirmation: '¿Eliminar este mensaje de forma permanente?',
      attachment_too_large: 'El archivo adjunto supera el límite de 50MB',
      attachment_too_small: 'El archivo es demasiado pequeño',
      archive_confirmation: '¿Archivar este canal?',
      unarchive_confirmation: '¿Desarchivar este canal?',
    },

    direct_messages_screen: {
      start_chat: 'Iniciar un chat privado',
      empty_state_head: 'No se encontraron conversaciones',
      empty_state_desc: '',
    },

    inbox_screen: {
      sent_attachment: 'Envió un archivo adjunto',
      message_boards: {
        instruction:
          'Usa los tablones para anuncios y conversaciones importantes, y los chats para conversaciones de grupo, individuales y de soporte.',
        empty: {
          button: 'Crear un tablón',
          employee: {
            headline: 'No tienes ningún tablón asignado',
            body: 'Contacta a tu gerente para obtener más detalles',
          },
          manager: {
            headline: 'No tienes ningún tablón',
            body: 'Crea un tablón y envía mensajes a tu personal ahora',
          },
        },
        filter_empty: {
          headline: 'Ningún tablón coincide con tu filtro',
          body: 'Ajusta el filtro e inténtalo de nuevo',
        },
      },
    },

    notifications_screen: {
      empty: {
        title: 'No hay notificaciones',
        body: 'Tómate un descanso. Te avisaremos cuando haya alguna novedad.',
      },
    },

    new_message_channel_screen: {
      title: 'Nuevo canal de chat',
      name_placeholder: 'Nombre del canal',
      make_private: 'Hacer privado',
      make_private_desc:
        'Cuando un canal es privado, solo quienes reciben una invitación pueden verlo o unirse.',
      channel_members_desc: '¿A quién quieres agregar a este canal?',
    },

    message_channel_details_screen: {
      members_kept: 'Estas personas no se pueden quitar desde aquí y siguen en el canal: {{names}}',
      title: 'Detalles del canal',
      notification_desc: 'Mantente al día con notificaciones de cada mensaje nuevo',
    },

    edit_message_channel_screen: {
      title: 'Editar canal',
    },

    invite_to_channel_screen: {
      title: 'Invitar',
    },

    select_channel_screen: {
      title: 'Nuevo chat',
      browse_channels: 'Explorar canales',
      new_channel: 'Crear un nuevo canal de chat',
      search: 'Busca miembros del equipo',
    },

    new_message_board_screen: {
      title: 'Nuevo tablón',
      includes_future_hires: 'Incluir futuros empleados',
      includes_future_hires_desc: 'Comparte automáticamente este tablón con los nuevos empleados',
      members_desc: 'Quién debe poder acceder a este tablón',
      all: 'Todos los miembros del equipo',
      specific: 'Empleados específicos',
      only_me: 'Solo yo',
    },

    message_board_roles: {
      admin: 'ADMIN',
      write: 'ESCRITURA',
      read: 'LECTURA',
    },

    message_board_screen: {
      empty: {
        headline: 'Este tablón no tiene mensajes',
        body: {
          manager: 'Envía ahora el primer mensaje a tu equipo',
          employee: 'Contacta a tu gerente para obtener más detalles',
        },
        button: 'Crear un mensaje',
      },
      filter_empty: {
        headline: 'Ningún mensaje coincide con tu filtro',
        body: 'Ajusta el filtro e inténtalo de nuevo',
      },
      menu: {
        create_message: 'Crear nuevo mensaje',
        edit: 'Editar tablón',
        delete: {
          text: 'Eliminar tablón',
          confirmation: '¿Eliminar este tablón de forma permanente?',
        },
      },
    },

    message_board_post_screen: {
      acknowledge_note: '⚠️ Debes confirmar la lectura de este mensaje',
      acknowledge_message: 'Confirmar lectura',
      comment_placeholder: '+ Agregar un comentario',
      no_title: 'Sin título',
      by: 'Por',
      category_by: '{{category}} por',
      unread: 'No leído',
      menu: {
        edit: 'Editar mensaje',
        delete: {
          text: 'Eliminar mensaje',
          confirmation: '¿Eliminar este mensaje de forma permanente?',
        },
      },
      not_acknowledged_yet: 'Aún sin confirmar',
      acknowledged: 'Confirmaste la lectura de este mensaje el {{date}} a las {{time}}',
      acknowledgement_required: '⚠️ Requiere confirmación',
      mark_as_unacknowledged_confirmation: '¿Marcar este mensaje como no confirmado?',
      acknowledged_info: 'Confirmado el {{date}} a las {{time}}',
    },

    new_message_board_post_screen: {
      title: 'Nuevo mensaje',
      category: 'Categoría (opcional)',
      title_placeholder: 'Título del mensaje',
      content_placeholder: 'Contenido del mensaje...',
      notify_desc: 'Al publicar este mensaje, notificar a...',
      all: 'Todos los miembros de este tablón',
      specific: 'Solo empleados seleccionados',
      none: 'Nadie',
      acknowledgement_required: 'Requerir confirmación',
      acknowledgement_required_desc:
        'Los destinatarios seleccionados deberán confirmar la lectura de este mensaje',
    },

    edit_message_board_post_screen: {
      title: 'Editar mensaje',
    },

    new_todo_screen: {
      priority_medium: 'Media',
      priority_high: 'Alta',
    },
    document_preview_screen: {
      cannot_show: 'Este archivo no se puede mostrar aquí. Ábrelo en otra aplicación para leerlo.',
      load_failed: 'No se pudo cargar el archivo.',
      open_file: 'Abrir archivo',
      acknowledge_button: 'Confirmar lectura',
      acknowledged: 'Confirmaste la lectura de este documento el {{date}} a las {{time}}',
      mark_as_unacknowledged_confirmation: '¿Marcar este documento como no confirmado?',
    },

    today_tasks_screen: {
      title: 'Tareas de hoy',
      shift_tasks: 'Tareas del turno',
      empty: {
        headline: 'No queda nada en la lista',
        body: 'Te mantendremos al tanto de cualquier novedad',
      },
      note: 'Las listas de tareas de tus turnos asignados estarán disponibles aquí.',
      done_desc: 'Esta tarea se ha marcado como completada.',
      date_tasks: 'Listas de tareas del {{date}}',
      filter_empty: {
        headline: '',
        body: '',
      },
      done_info: '{{employeeName}} marcó esta tarea como completada el {{date}} a las {{time}}.',
    },

    task_lists_screen: {
      title: 'Listas de tareas',
      empty: {
        headline: 'No queda nada en la lista',
        body: 'Puedes asignar tareas a tus empleados al crear turnos desde nuestra aplicación web en',
      },
      filter_empty: {
        headline: '',
        body: '',
      },
    },

    home_screen: {
      others_channels: 'Otros',
      others_channels_desc: 'Explora los canales o crea uno nuevo',
      sample_data:
        'Hemos agregado datos de muestra para ayudarte a entender cómo funciona esta aplicación y a aprovecharla al máximo. Puedes eliminarlos en cualquier momento en Menú > Mi empresa.',
      update_availability: 'Mi disponibilidad',
      update_availability_desc:
        'Informa a tu gerente de cuándo no puedes trabajar y de tu horario de trabajo preferido',
      my_team: 'Mi equipo',
      my_team_desc_manager: 'Agrega un miembro a esta cuenta para empezar a programar y chatear',
      my_team_desc_employee: 'Busca a un compañero y consulta sus datos de contacto',
      get_started_steps: {
        steps: {
          workspace_details: 'Personaliza tu negocio',
          workspace_details_desc:
            'Agrega cargos, la dirección de trabajo y el horario de turno predeterminado',
          add_your_team: 'Agrega a tu equipo',
          add_your_team_desc:
            'Agrega un miembro del equipo a este espacio de trabajo para empezar a programar y chatear',
          build_your_first_schedule: 'Asigna tu primer turno',
          build_your_first_schedule_desc: 'Crea tu primer turno y publícalo para tus empleados',
        },
        instruction: {
          add_your_team: {
            heading: '¡Genial!',
            content: 'Agreguemos a tu equipo para que puedas empezar a programar sus turnos',
          },
          build_your_first_schedule: {
            heading: '¡Yuju!',
            content: 'Creemos algunos turnos y enviemos a tu equipo el primer horario',
          },
          finish: {
            heading: '¡Felicidades, ya está todo listo!',
            content:
              'También hemos preparado tutoriales y videos para que aprendas a usar la aplicación. ¿Quieres verlos?',
            ok_show_me: 'Ok, muéstrame',
          },
          workspace_details: {
            heading: '¡Hola, soy Maya de Norvik!',
            content:
              'Estoy aquí para ayudarte a configurar la programación de tu equipo. Toca a continuación para comenzar 👇',
          },
          try_web_app: 'Experimenta la funcionalidad completa en la versión de escritorio en {{- webAppUrl}}',
          web_intro: 'Introducción a Norvik Web',
        },
      },
      employee_get_started_steps: {
        steps: {
          update_profile: 'Actualiza tu perfil',
          update_profile_desc: 'Agrega una foto de perfil y revisa el resto de tu información',
          update_availability: 'Define tu disponibilidad',
          update_availability_desc:
            'Indica cuándo no estás disponible y cuándo prefieres trabajar para que tus gerentes programen mejor los turnos',
          clock_in: 'Marca la entrada de tu primer turno',
          clock_in_desc: 'Registra fácilmente tus horas trabajadas con Norvik',
        },
        instruction: {
          update_availability: {
            heading: '¡Genial!',
            content: 'Agreguemos tu disponibilidad para que tu gerente pueda empezar a programar tus turnos.',
          },
          clock_in: {
            heading: '¡Yuju!',
            content: 'Marquemos la entrada de tu primer turno',
          },
          update_profile: {
            heading: '¡Hola, soy Maya de Norvik!',
            content:
              'Estoy aquí para ayudarte a configurar todo y colaborar mejor.\nToca abajo para comenzar 👇',
          },
        },
        clock_in_messages: {
          pending_shift: {
            title: 'Confirmación necesaria',
            message: 'Confirma el turno que tienes asignado antes de marcar tu entrada',
          },
          no_scheduled_shift: {
            title: 'Sin turnos programados',
            short_message: 'No tienes turnos programados para hoy.',
            message:
              'No tienes turnos programados para hoy. Si quieres, puedes comenzar un turno sin programar a continuación',
          },
        },
      },
      shifts_and_requests: {
        sent_leave_request: {
          title: 'Solicitud de licencia',
          content: 'Esperando la aprobación de {{approverName}}',
        },
        today_snapshot: 'Resumen de hoy',
        this_week_snapshot: 'Resumen de esta semana',
        this_week: 'Esta semana',
        this_week_empty: 'No tienes turnos programados esta semana.',
        requests_for_you: 'Solicitudes para ti',
        requests_you_sent: 'Solicitudes que has enviado',
        show_more: 'Mostrar más...',
        pending_sync_shifts: {
          title: 'Error de sincronización',
          desc: 'Turnos con marcaciones que no se pudieron sincronizar con el servidor de Norvik. Toca el turno para volver a sincronizar.',
        },
        received_leave_request: {
          title: '{{employeeName}} te ha enviado una solicitud de licencia',
        },
      },
      snapshot: {
        currently_clocked_in: 'En turno ahora',
        currently_on_break: 'En descanso ahora',
        currently_late: 'Con retraso ahora',
        time_offs: 'Licencias',
        total_scheduled_shifts: 'Turnos programados',
        unfilled_open_shifts: 'Turnos abiertos sin cubrir',
        unfinished_shifts: 'Turnos sin finalizar',
        pending_timesheets: 'Hojas de horas pendientes',
        awaiting_to_confirm: 'Por confirmar',
      },
    },

    shifts_home_screen: {
      timesheets: 'Hojas de horas',
      my_timesheets: 'Mis hojas de horas',
      leaves: 'Licencias',
      my_leaves: 'Mis licencias',
      my_availability: 'Mi disponibilidad',
      shift_requests: 'Solicitudes de turno',
      my_shift_requests: 'Mis solicitudes de turno',
    },

    workspace_screen: {
      manage_company: 'Mi empresa',
      my_dashboard: 'Mi panel',
      people: 'Mi equipo',
      about: 'Acerca de',
      product_guidelines: 'Guía del producto',
      delete_sample_data: 'Eliminar datos de muestra',
      delete_sample_data_confirmation: '¿Eliminar todos los datos de muestra?',
      rate_us: '¿Te gusta Norvik? ¡Califícanos!',
    },

    company_dashboard_screen: {
      title: 'Panel',
      worked_hours: {
        title: 'Horas trabajadas',
      },
      note: 'Nota: estas horas se calculan a partir de las hojas de horas que has creado. Puedes revisar tus horas en la sección Mis hojas de horas',
      my_dashboard_title: 'Mi panel',
      overview_title: 'Resumen',
      overview: {
        most_reliable_title: 'Más confiable',
        most_leave_days_title: 'Más días de licencia',
        most_late_title: 'Más retrasos',
        most_absent_title: 'Más ausencias',
        this_month_data: 'Resumen de este mes',
      },
      filter_message: {
        default: '',
        with_from: 'Desde {{fromTime}}',
        with_to: ' hasta {{toTime}}',
        with_schedule_name: ' en {{scheduleName}}',
      },
    },

    home_menu: {
      new_leave_request: {
        title: 'Nueva solicitud de licencia',
      },
      start_unscheduled_shift: {
        title: 'Turno sin programar',
      },
    },

    app_tour: {
      scheduling: {
        title: 'Crea horarios de turnos en minutos',
        description:
          'Programa a tu personal según su disponibilidad, habilidades, funciones y ubicación, y envíale los horarios directamente.',
      },
      attendance_tracking: {
        title: 'Marca entrada y salida fácilmente',
        description: 'Los empleados pueden ver sus turnos y marcar su entrada y salida desde sus teléfonos.',
      },
      timesheets: {
        title: 'Controla las horas de los empleados',
        description:
          'Norvik registra automáticamente y de forma segura las hojas de horas de los empleados. Verifica, edita y aprueba las hojas de horas para una nómina precisa.',
      },
    },

    book_a_demo: {
      title: 'Reservar un tutorial',
      description: 'Reserva un tutorial GRATIS para aprender cómo funciona Norvik.',
      button: 'Reservar\nahora',
    },

    product_tour_screen: {
      title: 'Cómo funciona',
      finish: 'Finalizar',
    },

    welcome_screen: {
      slide1: {
        title: 'Programa más rápido',
        content:
          'Despídete de los horarios en papel y las hojas de cálculo manuales.###Crea horarios en tu teléfono y notifica a tu equipo al instante.',
      },
      have_join_code: {
        second: 'Toca aquí',
        first: '¿Tienes un código de unión? ',
      },
      home: {
        title: 'Facilita el trabajo por turnos',
        content:
          'Programa, conecta y gestiona a tu equipo en una sola aplicación.\nEn cualquier lugar. En cualquier momento.',
      },
      slide2: {
        title: 'Facilita el seguimiento de horas de trabajo',
        content:
          'Los empleados fichan su entrada y salida usando sus teléfonos.###Las horas de trabajo se registran con precisión para un correcto cálculo de nómina.',
      },
      slide3: {
        title: 'Mantén a tu equipo actualizado',
        content: 'Publica anuncios, chatea en privado\ny comenta los cambios de horario rápidamente',
      },
      slide4: {
        title: 'Hagan más juntos',
        content:
          'Envía horarios, turnos y tareas\ndirectamente a los teléfonos del personal.###Todos saben en qué deben trabajar, cuándo y dónde.',
      },
    },

    sign_in_screen: {
      title: 'Iniciar sesión',
      use_email: 'Usar correo electrónico',
      use_phone: 'Usar número de teléfono',
      pending_membership: 'Tu cuenta está pendiente de aprobación por parte de tus gerentes.',
      rejected_membership:
        'Tu solicitud para unirte fue rechazada. Contacta a tu gerente para obtener más detalles',
      deactivated_membership: 'Tu cuenta está desactivada. Contacta a tu gerente para obtener más detalles.',
      sending_code_error: 'No se pudo enviar el código de verificación. Inténtalo de nuevo más tarde',
    },

    sign_up_welcome_screen: {
      title: '¿Eres...?',
      sub_title: '',
      business_owner: 'Propietario de un negocio',
      business_owner_sub: 'Crea una nueva cuenta de empresa para gestionar tu equipo',
      employee: 'Empleado',
      employee_sub: 'Únete a tu equipo para recibir información del trabajo al instante',
    },

    sign_up_business_owner_info_screen: {
      title: 'Primero, cuéntanos sobre ti...',
    },

    sign_up_business_new_workspace_screen: {
      title: '¡Hola, {{name}}! 🎉',
      subtitle: 'Cuéntanos un poco sobre tu negocio',
      business_name: 'Nombre del negocio (p. ej., Panadería Sol)',
      size: 'Número de empleados',
    },

    sign_up_business_industry_screen: {
      title: 'Genial, solo unos últimos detalles',
      subtitle: 'Para ayudarnos a personalizar mejor tu experiencia',
      header: '¿Cuál es tu sector?',
      sign_up: 'Crear cuenta',
      already_joined: {
        email: {
          button: 'Cambiar correo',
          info: 'Parece que ya hay una cuenta vinculada a este correo electrónico',
          instruction:
            'Usa otra dirección de correo electrónico para registrarte. Si eres el titular de la cuenta, puedes iniciar sesión ahora',
        },
        phone_number: {
          button: 'Cambiar número',
          info: 'Parece que ya hay una cuenta vinculada a este número de teléfono',
          instruction:
            'Usa otro número de teléfono para registrarte. Si eres el titular de la cuenta, puedes iniciar sesión ahora',
        },
      },
    },

    sign_up_business_purpose_and_payroll_screen: {
      title: 'Queremos conocerte mejor',
      subtitle: 'Para ayudarnos a personalizar mejor tu experiencia',
      q1: {
        title: '¿Qué te trae a Norvik?',
        a1: 'Ahorrar tiempo al programar',
        a2: 'Registrar las horas trabajadas',
        a3: 'Gestionar la nómina de tu equipo',
      },
      q2: '¿Qué proveedor de nómina usas?',
    },

    sign_up_business_start_time_and_referrer_screen: {
      q2: {
        title: '¿Cómo conociste Norvik?',
        a2: 'Por recomendación de un amigo',
        a3: 'Leí reseñas o blogs',
        a5: 'Busqué en internet',
        a1: 'Ya había usado Norvik',
        a4: 'Vi un anuncio de Norvik',
      },
      done: '¡Listo! Comencemos',
      q1: {
        title: '¿Cuándo te gustaría mejorar la forma de programar a tu equipo?',
        a1: 'Lo antes\nposible',
        a2: 'En un futuro\npróximo',
        a3: 'Solo estoy\nmirando',
      },
    },

    sign_up_employee_join_screen: {
      title: 'Ingresa el código de unión',
      subtitle: 'Pide a tu gerente un código de unión e ingrésalo aquí',
      request: 'Solicitar unirse',
      enter_code: 'Ingresar código',
      already_joined: {
        second: 'inicia sesión aquí',
        first: 'Si recibiste una invitación por correo electrónico o SMS, ',
      },
      invalid_code: 'El código anterior no es válido',
    },

    sign_up_employee_account_screen: {
      title: 'Agrega tus datos',
      subtitle: 'Completa tu perfil para que tus compañeros sepan que eres tú',
      join_now: 'Unirse ahora',
      already_requested_to_join: 'Ya has solicitado unirte a este espacio de trabajo',
    },

    sign_up_employee_select_account_screen: {
      title: 'Selecciona una cuenta',
      subtitle:
        'Si eres uno de los empleados que aparecen a continuación, selecciona tu cuenta para comenzar.',
    },

    sign_up_employee_congrats_screen: {
      title: '¡Felicidades, {{name}}!',
      subtitle_pending: 'Tu solicitud para unirte ha sido enviada.',
      callout_pending:
        'Te enviaremos un correo electrónico cuando se apruebe tu solicitud y entonces podrás iniciar sesión.',
      ok: '¡Ok, entendido!',
      subtitle_approved: 'Tu solicitud para unirte ha sido aprobada.',
      goto_login: 'Iniciar sesión ahora',
      callout_approved: '',
    },

    sign_in_verification_screen: {
      title: 'Ingresa el código de verificación',
      resend_successfully: 'Código de verificación enviado',
      resend_code: 'Reenviar código',
      code: 'código de verificación',
      sub_title_phone:
        'Por favor, introduce el código OTP que hemos enviado a {{phoneNumber}}. El OTP es válido por 30 minutos',
      sub_title_email:
        'Por favor, introduce el código OTP que hemos enviado a {{email}}. El OTP es válido por 30 minutos',
      resend_description: '¿No lo recibiste? Solicita un nuevo código en {{seconds}} segundos',
      code_length_error_message: 'El código de verificación debe tener {{length}} dígitos',
      code_invalid_error_message: 'El código de verificación no es válido',
    },

    select_workspace_screen: {
      greeting: '¡Hola!',
      invited_description: 'Selecciona el equipo en el que quieres iniciar sesión:',
      no_membership_description: {
        default: 'Parece que no hay ninguna empresa vinculada a esta cuenta.',
        email: 'Parece que no hay ninguna empresa vinculada a este correo electrónico',
        phone_number: 'Parece que no hay ninguna empresa vinculada a este número de teléfono',
      },
      no_membership_instruction:
        'Para unirte a la cuenta de tu empresa, pide un código de unión al propietario de la cuenta.',
      get_started: '¡Genial, comencemos!',
      or_login_with_another_account: 'O inicia sesión con otra cuenta',
      greeting_with_user: '¡Hola, {{currentUserName}}!',
    },

    not_invited_screen: {
      button_text: 'Ya tengo un código de unión',
    },

    already_joined_screen: {
      description: 'Parece que ya hay una cuenta vinculada a este correo electrónico',
      instruction: 'Si eres el titular de la cuenta, puedes iniciar sesión ahora',
      button_text: 'O ingresa otro código de unión',
    },

    language_screen: {
      change_language_confirmation: 'La aplicación se recargará para que el cambio surta efecto.',
    },

    delete_account_screen: {
      reasons: {
        low_quality: 'Baja calidad',
        missing_features: 'Faltan funciones',
        too_complex: 'Muy complicado',
        too_expensive: 'Muy caro',
        customer_service: 'Atención al cliente',
        unused: 'No lo uso',
        found_alternative: 'Encontré una alternativa',
        other: 'Otro',
      },
      title: 'Eliminar cuenta',
      heading: 'Lamentamos que te vayas...',
      subhead: 'Antes de irte, cuéntanos por qué te vas. ¡Cualquier comentario nos ayuda!',
      desc1: 'Si eliminas tu cuenta, no podrás iniciar sesión ni acceder a tu horario.',
      desc3:
        'Es posible que tardemos unos días en completar tu solicitud, pero nos pondremos en contacto contigo cuando se elimine tu cuenta.',
      success_message: 'Recibirás un correo electrónico pronto',
      note: '¿Algo que quieras contarnos? (Opcional)',
      send_request: 'Enviar solicitud',
      desc2: 'Para eliminar tu cuenta, envía una solicitud a nuestro equipo de soporte. ',
    },

    people_screen: {
      people_tab: {
        missing_info_modal: {
          title: 'Falta el correo electrónico',
          title_plural: 'Faltan correos electrónicos',
          desc: 'Hemos notado que a {{count}} miembro del equipo le falta la dirección de correo electrónico. ¿Quieres darle un código de unión ahora?\nAsí podrá iniciar sesión en la aplicación Norvik y configurar su cuenta.',
          desc_plural:
            'Hemos notado que a {{count}} miembros del equipo les falta la dirección de correo electrónico. ¿Quieres darles un código de unión ahora?\nAsí podrán iniciar sesión en la aplicación Norvik y configurar sus cuentas.',
          share_now: 'Compartir',
        },
        missing_info_member: 'A {{count}} miembro del equipo le falta el correo',
        missing_info_member_plural: 'A {{count}} miembros del equipo les falta el correo',
        missing_info_member_desc: 'Actualiza sus correos o envíales un código de unión',
        all_employees: 'Todos los empleados {{state}}',
        working_today: 'Empleados {{state}} que trabajan hoy',
        no_employees: 'No hay empleados',
        off_today: 'Empleados {{state}} que no trabajan hoy',
        filter_message: '{{- employees}} de {{- schedule}}',
      },
    },

    people_search_screen: {
      search_hint: 'Ingresa un nombre para continuar',
      search_results: 'Resultados',
      no_search_results:
        'Lo sentimos. Ningún usuario coincide con tu búsqueda. Inténtalo de nuevo con otro nombre.',
    },

    user_menu_screen: {
      update_profile: 'Actualizar perfil',
      my_availability: 'Mi disponibilidad',
      rate_us_suggestion: '¿Te resulta útil esta aplicación? Ayúdanos a darla a conocer.',
      rate_us: 'Califícanos',
      sign_out_confirmation: '¿Cerrar sesión?',
    },

    about_screen: {
      title: 'Acerca de',
      legal: 'Legal',
      terms: 'Términos de servicio',
      privacy: 'Política de privacidad',
    },

    company_management_screen: {
      title: 'Mi empresa',
      positions: 'Cargos',
      payroll_setup: 'Configuración de nómina',
      access_management: 'Gestión de accesos',
      general: {
        title: 'General',
        timezone: 'Zona horaria',
        timezone_description:
          'La zona horaria se basa en la ubicación de la persona que creó esta cuenta de empresa. Cambiar la zona horaria afectará a las funciones de Norvik que dependen de la hora.',
        typical_work_hours: 'Horas de trabajo habituales',
        common_shift_time: 'Horario de turno habitual',
        week_starts_on: 'Primer día de la semana',
        update_week_starts_on_confirmation: 'La aplicación se recargará para que el cambio surta efecto.',
      },
      clock_in_methods: {
        title: 'Métodos de marcación',
        facial_recognition: {
          title: 'Foto',
          description: 'Para marcar la entrada, es necesario tomarse una selfie en el lugar de trabajo.',
        },
        locations: {
          title: 'Ubicación',
          description:
            'Para marcar la entrada, es necesario registrar la ubicación GPS en el lugar de trabajo.',
        },
        wifi_network: {
          title: 'Red wifi',
          description: 'Para marcar la entrada, es necesario conectarse a la red wifi del lugar de trabajo.',
        },
      },
      scheduling: {
        title: 'Programación',
        private_scheduling: {
          title: 'Programación privada',
          description: 'Los empleados solo pueden ver sus propios horarios',
        },
        auto_clock_out_duration: {
          title: 'Finalización automática tras',
          description: 'Los turnos finalizarán automáticamente {{duration}} después de su hora de fin',
        },
      },
      breaks: {
        title: 'Descansos',
        auto_deduct_unpaid_breaks: {
          title: 'Descontar descansos no remunerados',
          description:
            'El tiempo de descanso no remunerado programado en los turnos se descuenta automáticamente de las hojas de horas cuando los empleados no marcan su salida durante los descansos',
        },
      },
      timesheets: {
        auto_round: {
          title: 'Redondear hojas de horas automáticamente',
          description:
            'Si está activado, las hojas de horas se redondearán automáticamente según los ajustes de abajo cuando se generen a partir de un turno. Si está desactivado, no se redondearán automáticamente, pero podrás redondearlas manualmente con esos ajustes.',
        },
        round_start_time_to_scheduled_time_if_earlier: {
          title: 'Redondear el inicio a la hora programada si es anterior',
          description:
            'Si está activado, la hora de inicio de la hoja de horas se redondeará a la hora de inicio programada cuando la hora registrada sea anterior. Si la hora registrada es posterior a la programada, se redondeará según los ajustes de abajo.',
        },
        round_start_time: {
          title: 'Redondeo de la hora de inicio',
          description: 'Este ajuste controla cómo se redondea la hora de inicio de la hoja de horas.',
        },
        round_end_time_to_scheduled_time_if_after: {
          title: 'Redondear el fin a la hora programada si es posterior',
          description:
            'Si está activado, la hora de fin de la hoja de horas se redondeará a la hora de fin programada cuando la hora registrada sea posterior. Si la hora registrada es anterior a la programada, se redondeará según los ajustes de abajo.',
        },
        round_end_time_to_scheduled_time_if_earlier: {
          title: 'Redondear el fin a la hora programada si es anterior',
          description:
            'Si está activado, la hora de fin de la hoja de horas se redondeará a la hora de fin programada cuando la hora registrada sea anterior. Si está desactivado, la hora de fin se redondeará según los ajustes de abajo.',
        },
        round_end_time: {
          title: 'Redondeo de la hora de fin',
          description: 'Este ajuste controla cómo se redondea la hora de fin de la hoja de horas.',
        },
        round_break_to_scheduled_break_if_shorter: {
          title: 'Redondear el descanso a la duración programada si es más corto',
          description:
            'Si está activado, la duración del descanso de la hoja de horas se redondeará a la duración programada cuando sea más corta. Si el descanso dura más de lo programado, se redondeará según los ajustes de abajo.',
        },
        round_break: {
          title: 'Redondeo del descanso',
          description: 'Este ajuste controla cómo se redondea el tiempo de descanso de la hoja de horas.',
        },
        no_rounding: 'Sin redondeo',
        rounding_description:
          'Solo se redondearán las hojas de horas pendientes generadas a partir de turnos. No se redondearán las enviadas manualmente ni las generadas a partir de licencias.',
        rounding_type_description: 'Ejemplo: {{original}} se redondeará a {{rounded}}.',
      },
      footer: `Encuentra más ajustes en nuestra aplicación web en ${WebDashboard.host}.\n\n¡Gracias por tu apoyo!`,
    },

    company_management_schedules_screen: {
      title: 'Horarios',
      description:
        'Un horario es una forma de agrupar empleados. Los turnos se agregan a un horario. Un horario puede ser un lugar físico, un equipo o un departamento.',
      add_button: 'Agregar horario',
      delete_confirmation: '¿Eliminar el horario {{scheduleName}} de forma permanente?',
    },

    company_management_new_schedule_screen: {
      title: 'Nuevo horario',
      name_placeholder: 'Nombre del horario',
      default_job_site: 'Sitio por defecto',
    },

    company_management_edit_schedule_screen: {
      title: 'Editar horario',
    },

    company_management_payroll_setup_screen: {
      description:
        'Un calendario de pago establece las fechas de inicio y fin para pagar a tus empleados. Puedes configurar varios calendarios para pagar a distintos empleados o grupos.',
      pay_period_calendars: 'Calendarios de períodos de pago',
      delete_confirmation:
        '¿Eliminar el calendario de períodos de pago {{payCalendarPeriodName}} de forma permanente?\nSus empleados se agregarán al calendario de períodos de pago predeterminado.',
    },

    company_management_new_pay_period_screen: {
      title: 'Nuevo período de pago',
      name_placeholder: 'Nombre del período de pago',
      pay_period: 'Período de pago',
      pay_end_date: 'Día de pago',
      last_date_of_month: 'Último día del mes',
      upcoming_paydays_preview: 'Próximos días de pago',
      employee_note:
        'Cada empleado debe pertenecer a un período de pago. Los empleados que agregues se quitarán de su período de pago actual.',
    },

    company_management_edit_pay_period_screen: {
      title: 'Editar período de pago',
      employee_note:
        'Cada empleado debe pertenecer a un período de pago. Para quitar a un empleado de este período de pago, agrégalo a otro.\nLos empleados que agregues se quitarán de su período de pago actual.',
    },

    company_management_groups_screen: {
      description:
        'Los cargos son los puestos, funciones o tareas que hay en tu negocio. Por ejemplo, una tienda puede tener "Caja", "Ventas" o "Limpieza".',
      delete_confirmation: '¿Eliminar el cargo {{groupName}} de forma permanente?',
    },

    company_management_group_details_screen: {
      edit_menu_item: 'Editar cargo',
      delete_menu_item: 'Eliminar cargo',
      empty_note: 'Parece que no hay miembros en este cargo. Toca Editar para agregarlos.',
    },

    company_management_new_group_screen: {
      title: 'Nuevo cargo',
      name_placeholder: 'Nombre del cargo',
    },

    company_management_edit_group_screen: {
      title: 'Editar cargo',
      save_your_changes:
        'Cuando termines de editar la lista de miembros, toca el botón "Guardar" para guardar los cambios',
    },

    company_management_access_management_screen: {
      description:
        'La gestión de accesos te permite personalizar qué información puede ver tu equipo y qué acciones puede realizar en Norvik. Asigna roles para conceder niveles de acceso específicos a determinados miembros del equipo.',
    },

    company_management_edit_access_role_screen: {
      empty: {
        information: 'Parece que no hay miembros con este nivel de acceso. Toca Editar para agregarlos.',
      },
    },

    notification_setting_screen: {
      allowed: '¡Todo listo! Las notificaciones están permitidas.',
      unavailable: 'Las notificaciones no están disponibles en este dispositivo.',
      title: 'Avisos por correo',
      shift_published: 'Nuevos turnos publicados',
      shift_published_desc: 'Enviarme un correo cuando se publiquen nuevos turnos',
      shift_reminder: 'Recordatorio de turno',
      shift_reminder_desc: 'Enviarme un correo cuando mi turno esté a punto de comenzar',
      shift_offer_request: 'Ofertas de turno',
      shift_offer_request_desc: 'Enviarme un correo cuando alguien me ofrezca un turno',
      shift_swap_request: 'Ofertas de intercambio de turno',
      shift_swap_request_desc: 'Enviarme un correo cuando alguien me proponga intercambiar un turno',
    },

    reminder_setting_screen: {
      title: 'Recordatorios',
    },

    privacy_setting_screen: {
      title: 'Privacidad y seguridad',
    },

    employee_screen: {
      top_menu: {
        edit_description: 'Editar el perfil del empleado',
        archive_description: 'Archivar empleado',
        unarchive_description: 'Desarchivar empleado',
      },
      sample_data_info:
        'Este es un empleado de muestra. Puedes eliminar los datos de muestra en Menú > Mi empresa.',
      kiosk_title: 'Kiosco de marcación',
      kiosk_pin_code_desc2: 'nuestra aplicación de marcación para kiosco.',
      archive_member_confirmation: '¿Archivar a {{employeeName}}?',
      unarchive_member_confirmation: '¿Desarchivar a {{employeeName}}?',
      empty_email_warning:
        'Actualiza la dirección de correo electrónico de {{employeeName}} o comparte un código de unión para que pueda acceder a la aplicación Norvik. Así podrá gestionar su disponibilidad, enviar solicitudes de licencia, marcar la entrada de sus turnos y realizar otras tareas necesarias.',
      kiosk_pin_code_desc1: '{{employeeName}} puede usar este código para marcar entrada y salida con ',
    },

    new_user_screen: {
      title: 'Nuevo miembro',
      newly_added: 'Recién agregados',
      add_member: 'Agregar miembro',
      add_another: 'Agregar otro',
      done_message: 'Los nuevos miembros recibirán en breve una invitación por correo electrónico.',
      success_message: '¡Miembro agregado! Toca "Agregar otro" para agregar otro miembro',
      protip:
        'Consejo: agrega miembros del equipo sin dirección de correo electrónico y luego comparte el código de unión con tu equipo. Los empleados que se unan con el código podrán elegir a uno de esos miembros para completar la configuración de su cuenta.',
    },

    edit_user_profile_screen: {
      photo: 'Foto de perfil',
      photo_too_small: 'Archivo demasiado pequeño',
      photo_not_uploaded: 'Se guardó el perfil, pero no se pudo subir la foto. Inténtalo de nuevo.',
      email_kept: 'El correo se puede cambiar, pero no quitar. Se guardó todo lo demás.',
      update_avatar: 'Actualizar foto de perfil',
      remove_avatar: 'Quitar foto de perfil',
    },

    new_job_site_screen: {
      title: 'Nuevo sitio de trabajo',
      description:
        'Los sitios de trabajo son los lugares donde se trabaja. Son útiles cuando programas a empleados que se desplazan a distintos lugares para trabajar. Puedes definir el sitio de trabajo predeterminado de los horarios en Mi empresa > Horarios.',
      empty: 'Aún no hay sitios de trabajo',
      no_search_results:
        'Lo sentimos. Ningún sitio de trabajo coincide con tu búsqueda. Inténtalo de nuevo con otro nombre.',
      add_button: 'Agregar sitio de trabajo',
      name_placeholder: 'Nombre del sitio de trabajo',
      address_placeholder: 'Dirección física (p. ej., Av. Central 890)',
      note_placeholder:
        '+ Agrega una nota aquí. Se incluirá automáticamente en la nota del turno al crear un nuevo turno...',
      got_wifi: 'Los empleados pueden conectarse a esta red wifi para marcar su entrada.',
      ask_to_apply_current_wifi:
        'Una vez configurada la red wifi, los empleados podrán conectarse a ella para marcar su entrada.',
      pay_rate: 'Tarifa de pago',
      pay_rate_unit: 'unidades/hora',
      schedules_note:
        'Si no se selecciona ningún horario, este sitio de trabajo estará disponible para todos los horarios.',
      wifi_permission_denied:
        'Permite el acceso a la ubicación para configurar la red wifi de este lugar. Después, los empleados podrán conectarse a ella para marcar su entrada.',
      cannot_get_wifi_info:
        'Conéctate a una red para configurar la red wifi de este lugar. Después, los empleados podrán conectarse a ella para marcar su entrada.',
      address_not_found: 'No se encontró ninguna dirección. Prueba con la calle y la ciudad.',
      address_search_failed: 'No se pudieron buscar direcciones. Comprueba tu conexión a internet.',
      geographic_error_message:
        'No se puede determinar la dirección de este lugar. Selecciona una dirección de la lista desplegable.',
    },

    edit_job_site_screen: {
      title: 'Editar sitio de trabajo',
      delete_confirmation: '¿Eliminar el sitio de trabajo {{jobSiteName}} de forma permanente?',
    },

    add_your_team_screen: {
      title: 'Agrega a tu equipo',
      description: 'Agrega más miembros a tu equipo para empezar a programar y chatear',
      add_team_member: 'Agregar correo manualmente',
      share_join_code: 'Compartir código de unión',
      join_code_desc:
        'Los empleados que se unan con el código de unión pueden seleccionar a miembros del equipo sin dirección de correo electrónico para completar la configuración de su cuenta.',
      import_from_contacts: 'Importar de los contactos del teléfono',
    },

    share_join_code_screen: {
      title: 'Compartir código',
      description: 'Envía este código secreto a tu equipo para que pueda unirse rápidamente',
      tap_to_share: 'Toca para compartir',
      enable: 'Activar código secreto',
      enable_description:
        'Los miembros del equipo pueden usar el código para unirse a la cuenta de tu equipo',
      require_approval: 'Requerir aprobación',
      require_approval_description:
        'Los miembros del equipo necesitan tu aprobación para unirse a la cuenta de tu equipo',
      how_to_use_step_1: 'Copia el código',
      how_to_use_step_2: 'Envía el código a los miembros de tu equipo',
      how_to_use_step_4: 'Aprueba o rechaza las solicitudes para unirse',
      join_code_message: {
        title: '{{userName}} te ha invitado a Norvik. ¡Únete ahora!',
        content:
          'Tu código secreto para unirte a Norvik es {{code}}.\nPara comenzar, visita este enlace para instalar la aplicación y completa tu registro con este código.\n{{- downloadAppUrl}}',
      },
      expired_on: 'El código anterior vencerá el',
      how_to_use: '¿Cómo usar este código?',
      how_to_use_step_3:
        'Ayuda a los miembros del equipo a instalar Norvik y a usar el código para enviar su solicitud',
      warning:
        '⚠️ Si ya ha agregado miembros del equipo sin direcciones de correo electrónico, los empleados recién incorporados pueden seleccionar a estos miembros del equipo existentes para completar la configuración de su cuenta.\n\n',
    },

    get_started_steps_screen: {
      add_positions_screen: {
        title: 'Agrega cargos',
        subtitle: 'Los cargos pueden ser puestos, funciones o tareas que hay en tu negocio',
        add_another_position: '+ Agrega el tuyo',
        note: 'Puedes agregar y editar cargos más tarde en Menú > Mi empresa.',
      },
      add_address_screen: {
        title: 'Agrega la dirección principal',
        subtitle: 'Se usará como ubicación predeterminada para marcar la entrada',
        note: 'Puedes agregar más ubicaciones más tarde en Menú > Mi empresa si tu negocio tiene varias sucursales o si tus empleados se desplazan a distintos lugares para trabajar.',
        no_address_warning:
          'Sin una dirección, Norvik no puede detectar si los empleados marcan su entrada demasiado lejos del lugar previsto.\n¿Continuar de todos modos?',
        no_geo_warning:
          'No se puede determinar la ubicación de esta dirección. Norvik no puede detectar si los empleados marcan su entrada demasiado lejos del lugar previsto.\n¿Continuar de todos modos?',
      },
      add_work_time_screen: {
        title: 'Agrega el horario de trabajo',
        subtitle: 'Te sugeriremos horas de turno adecuadas para que asignes turnos más rápido',
        common_shift_time_note:
          'El horario de turno habitual se usará como horario predeterminado al crear turnos.',
        typical_work_hours: '¿Cuánto suele durar un turno en tu negocio?',
        typical_work_hours_error: 'La duración habitual del turno debe ser mayor que 0',
        common_shift_time: '¿Cuál es el horario de turno habitual en tu negocio?',
        night_shift_info: 'Has seleccionado el horario de {{startTime}} a {{endTime}} del día siguiente.',
        warning:
          'La duración habitual del trabajo ({{typicalWorkDuration}}) no coincide con el horario de turno habitual ({{commonShiftDuration}})\n¿Continuar de todos modos?',
      },
      add_your_team_screen: {
        title: 'Agrega a tu equipo',
        subtitle: 'Agrega un miembro a esta cuenta para empezar a programar y chatear',
        note: 'Puedes agregar más empleados y editar sus datos más tarde.',
        add_email: 'Agregar correo ahora',
        sample_data_note: 'Hemos añadido algunos empleados de muestra para ti. ',
        join_code: ' Alternativamente, puedes agregar miembros utilizando los métodos a continuación.',
        member_added: 'Se agregó a {{name}} al equipo.',
        positions_desc: '¿Cuál es el cargo de {{name}}?',
        no_email_warning:
          'Recuerda actualizar la dirección de correo electrónico de {{userName}} lo antes posible para que pueda iniciar sesión en la aplicación Norvik y, por ejemplo, actualizar su disponibilidad, solicitar licencias, enviar mensajes y marcar la entrada de sus turnos.',
      },
      build_your_first_schedule_screen: {
        title: 'Asigna tu primer turno',
        subtitle: 'Selecciona la hora y el cargo del turno que quieres asignar',
        breaks_note:
          'Puedes elegir cómo se calculan los descansos no remunerados (descontados automáticamente de las hojas de horas o marcados por los empleados) en Menú > Mi empresa.',
        published_success: 'Turno publicado exitosamente',
        assignee_subtitle:
          'Selecciona quién se encargará del turno de {{position}} el {{date}} de {{startTime}} a {{endTime}}',
        assignee_subtitle_without_position:
          'Selecciona quién se encargará del turno el {{date}} de {{startTime}} a {{endTime}}',
        publish_assigned_shift_subtitle:
          'Publica este turno para notificar a {{assigneeName}}. {{assigneeName}} debe confirmar su turno después de recibir la notificación.',
        published_success_subtitle:
          'Después de confirmar, {{assigneeName}} podrá marcar la entrada de este turno con la aplicación Norvik. Luego se enviarán las hojas de horas para que las revises.',
      },
      book_demo_screen: {
        title: '¿Necesitas más ayuda?',
        subtitle: 'Configura tu cuenta con la ayuda de nuestros expertos',
        content:
          'Si necesitas ayuda, reserva un tutorial gratuito con nosotros para aprender cómo funciona Norvik.\nNuestros expertos se pondrán en contacto contigo en breve.',
        note: 'Es totalmente gratis. Nuestros expertos responderán todas tus preguntas y te ayudarán a configurar tu cuenta sin costo.',
        book_now: 'Reservar ahora',
      },
    },

    onboarding_feedback_screen: {
      subtitle:
        'Hola, {{name}}: dedica un momento a completar la siguiente encuesta para ganar hasta {{amount}} créditos en tu cuenta.',
      leave_request: 'Solicitud de licencia',
      rate_bad: 'No fue buena',
      rate_ok: 'Estuvo bien',
      rate_great: 'Fue genial',
      reason: {
        lack_of_features: 'Le faltan funciones que necesito',
        hard_to_use: 'Es difícil de usar. Necesito más orientación',
        buggy: 'Tiene errores y no es confiable',
        cumbersome: 'Más o menos funciona, pero es bastante engorrosa',
        just_feeling: 'Simplemente siento que debe mejorar',
        dont_care: 'No me interesa. Cierra esta encuesta',
      },
      explanation_question_placeholder: 'Tu opinión',
      thanks_message: '¡Agradecemos tus comentarios!',
      rate_question: '¿Qué tal ha sido tu experiencia con la aplicación Norvik hasta ahora?',
      rate_question_error: 'Cuéntanos qué te parece',
      needed_features_question: '¿Qué mejoras te gustaría ver más en la aplicación Norvik?',
      needed_features_question_error: 'Selecciona al menos una respuesta',
      reason_question: '¿Por qué piensas eso?',
      reason_question_error: 'Cuéntanos por qué piensas eso',
      explanation_question: '¿Tienes algún comentario o sugerencia para nosotros?',
    },

    nomination_screen: {
      title: 'Insignias recibidas',
      empty: '{{employeeName}} aún no ha recibido nominaciones para ninguna insignia',
    },

    industries: {
      cleaning: 'Limpieza',
      food_beverages: 'Alimentos y bebidas',
      construction: 'Construcción',
      healthcare: 'Salud',
      entertainment: 'Entretenimiento',
      hospitality: 'Hotelería y turismo',
      field_services: 'Servicios de campo',
      logistics: 'Logística',
      retail: 'Comercio minorista',
      other: 'Otro',
    },

    welcome_note_owner: {
      you_good: '¡Todo listo!',
      config_more: 'Hazla tuya',
      config_more_sub:
        'Toca "..." en la barra inferior para adaptar Norvik a tus necesidades o aprender a usar la aplicación.',
      sample_data_step_loading: {
        creating_employee: 'Creando empleados de muestra...',
        creating_schedule: 'Creando turnos de muestra...',
        creating_leave: 'Creando solicitudes de licencia de muestra...',
        creating_timesheet: 'Creando hojas de horas de muestra...',
        creating_unavailability: 'Creando indisponibilidades de muestra...',
        finishing: 'Finalizando...',
        done: 'Listo.',
      },
      start_with_sample_data: 'Comenzar con datos de muestra',
      welcome_next: 'Comenzar desde cero',
      feedback: 'Envíanos tus comentarios',
      feedback_sub: 'Cuéntanos qué funciona y qué falta para que podamos mejorar la aplicación para ti.',
      ready_going: 'Si ya conoces Norvik, puedes comenzar desde cero.',
      sample_data_title: '¿Cómo comenzar?',
      sample_data_sub:
        'Si es tu primera vez en Norvik, hemos agregado algunos datos de muestra para que puedas probar la aplicación más fácilmente. Puedes eliminar los datos en cualquier momento.',
      welcome: 'Bienvenido a Norvik',
      welcome_sub: 'Una mejor forma de programar, conectar y gestionar a tu equipo.',
    },
  },
};
